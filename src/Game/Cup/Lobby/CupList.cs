using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Lobby;

/// <summary>Which cups the lobby shows: one of each length, and shorter ones that are still to come where there are few.</summary>
internal static class CupList
{
    private const int Few = 2;

    private static readonly (int Hours, string Colour)[] Usual = [(1, "e9c933"), (2, "e99a33"), (4, "e97634")];

    /// <summary>The shortest first. Of two cups of one length it is the one that starts first.</summary>
    public static List<CupLobbyData> Choose(IEnumerable<CupLobbyData> cups, DateTime now)
    {
        var chosen = cups.Where(cup => cup.isOpenClub && cup.EndTime >= now && cup.Hours > 0)
            .OrderBy(static cup => cup.Hours).ThenBy(static cup => cup.StartTime).DistinctBy(static cup => cup.Hours).ToList();
        if (chosen.Count > Few) return chosen;
        var missing = Usual.Where(usual => !chosen.Exists(cup => cup.Hours == usual.Hours));
        return [.. chosen.Concat(missing.Select(usual => Announce(usual.Hours, usual.Colour, now))).OrderBy(static cup => cup.Hours)];
    }

    private static CupLobbyData Announce(int hours, string colour, DateTime now) => new()
    {
        Name = $"{hours} Hour(s) Cup", StartTime = now, EndTime = now.AddHours(hours), colorCode = colour, isOpenClub = false,
    };
}

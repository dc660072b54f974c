using Quendrix.Game.Core;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Fixtures.League;

/// <summary>Where a season has left the club, and at which level it plays the next one.</summary>
public sealed record SeasonResult(int Place, int Level, int NextLevel)
{
    /// <returns>Null as long as there are matches to play.</returns>
    public static SeasonResult? Of(IReadOnlyList<LeagueStadingEntry> table)
    {
        var club = UserManager.Instance.ClubData!;
        var matches = 2 * (table.Count - 1);
        if (table.Any(row => row.MatchPlayed < matches)
            || table.FirstOrDefault(row => row.ClubID == club.ID) is not { CurrentPosition: var place }) return null;
        var highest = DataManager.Instance.BaseMoneyPerLeagueLevel.Count;
        return new SeasonResult(place, club.ClubLevel, LeagueLadder.GetNextLevel(club.ClubLevel, place, table.Count, highest));
    }

    /// <summary>When it goes on, where the player lives.</summary>
    public static string TellNextSeason()
    {
        var (start, now) = (TimeFormat.ToLocal(UserManager.Instance.SeasonEnd), TimeFormat.ToLocal(DataManager.Instance.ServerTime));
        return start > now ? Localize("next_season_on", start.FormatToDateLocale(), start.FormatToTimeLocale()) : Localize("next_season_soon");
    }
}

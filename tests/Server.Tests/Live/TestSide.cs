using Quendrix.Model.Squad;
using Quendrix.Server.Live.Engine;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Live;

/// <summary>Sides of equal strength, and whatever a test changes about one of them.</summary>
internal static class TestSide
{
    private static readonly SquadData[] squads = [.. Enumerable.Range(0, 40).Select(Make)];

    /// <summary>Each meets all the others. The home side is as the test wants it.</summary>
    public static List<MatchLog> Play(int matches, Action<SquadData>? change = null)
    {
        var changed = squads.Select(SquadData.Clone).ToArray();
        foreach (var squad in changed) change?.Invoke(squad);
        return [.. Enumerable.Range(0, matches).Select(seed =>
        {
            var (home, away) = (seed % squads.Length, (seed + 1 + seed / squads.Length % (squads.Length - 1)) % squads.Length);
            return MatchEngine.Play(Bring(changed[home]), Bring(squads[away]), seed);
        })];
    }

    public static MatchSide Bring(SquadData squad) => new(squad, new Dictionary<string, int>());

    public static void Multiply(this SquadData squad, float factor)
    {
        foreach (var player in squad.Players)
            (player.CA, player.Attributes) = (factor * player.CA, player.Attributes.ToDictionary(skill => skill.Key, skill => factor * skill.Value));
    }

    public static SquadData Make(int seed)
    {
        var squad = SquadBuilder.Build(new PlayerMaker(new Random(seed)).MakeSquad(Homeland.All[0], leagueLevel: 1, best: 60, count: 20), DateTime.UnixEpoch);
        squad.NewTactics = Balance.Tactics.Usual;
        return squad;
    }
}

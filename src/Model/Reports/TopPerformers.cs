using Quendrix.Model.Live;
using Quendrix.Model.Players;

namespace Quendrix.Model.Reports;

/// <summary>Who was best at something in a match. Whoever has the same value shares a place.</summary>
/// <param name="Value">What all of them reached.</param>
public sealed record TopPerformers(double Value, IReadOnlyList<(TeamData Team, PlayerData Player)> Players)
{
    /// <summary>The first two places. Nobody is best at what he didn't do.</summary>
    /// <param name="lowest">The lowest value is the best one.</param>
    public static IReadOnlyList<TopPerformers> Find(IMatchReportDataProvider match, Func<LiveStats.PlayerStats, double> value, bool lowest = false)
    {
        var all = PlayersOf(match.HomeTeam, match.HomeStats).Concat(PlayersOf(match.AwayTeam, match.AwayStats))
            .GroupBy(entry => Math.Round(value(entry.Stats), 2, MidpointRounding.AwayFromZero), static entry => (entry.Team, entry.Player))
            .Where(static place => place.Key > 0);
        var ranked = lowest ? all.OrderBy(static place => place.Key) : all.OrderByDescending(static place => place.Key);
        return [.. ranked.Take(2).Select(static place => new TopPerformers(place.Key, [.. place]))];
    }

    private static IEnumerable<(TeamData Team, PlayerData Player, LiveStats.PlayerStats Stats)> PlayersOf(TeamData team, LiveStats.TeamStats side)
    {
        foreach (var (id, stats) in side.PlayersStats)
            if (team.Squad.GetPlayerData(id) is { } player) yield return (team, player, stats);
    }
}

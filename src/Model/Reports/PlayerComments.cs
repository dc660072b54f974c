using Quendrix.Model.Live;
using Quendrix.Model.Players;

namespace Quendrix.Model.Reports;

/// <summary>What can be said of a player after a match, measured by his season, or by his side while he has no season yet.</summary>
public static class PlayerComments
{
    // Each margin is passed in about one of five matches.
    private const float EconomyMargin = 2;
    private const float StrikeRateMargin = 20;

    /// <summary>Fewer say nothing of how fast somebody scores.</summary>
    public const int FewestBalls = 10;

    /// <param name="isBowler">How he bowled is judged, else how he batted.</param>
    public static IEnumerable<ReportComment> Of(PlayerData player, TeamData team, LiveStats.TeamStats side, bool isBowler)
    {
        var stats = side.PlayersStats.GetValueOrDefault(player.ID) ?? new LiveStats.PlayerStats();
        if (!isBowler && stats.BallBatted == 0) return [new ReportComment(CommentDirection.Neutral, "didnt_batt")];
        var comments = isBowler ? OfBowler(player, stats, side) : OfBatter(player, team, stats, side);
        return stats.IsInjured ? comments.Append(Bad("players_injured")) : comments;
    }

    private static IEnumerable<ReportComment> OfBowler(PlayerData player, LiveStats.PlayerStats stats, LiveStats.TeamStats side)
    {
        var usual = player.Stats.EconomyRate == 0 ? side.AvgEconomyRate : player.Stats.EconomyRate;
        if (stats.WicketsTaken > 1) yield return Good("steal_wicket", stats.WicketsTaken);
        if (stats.BallBowled > 0 && stats.Economy < usual - EconomyMargin) yield return Good("better_economy_rate");
        if (stats.CatchBallMidAir > 2) yield return Good("assists_wickets", stats.CatchBallMidAir);
        if (stats.Economy > usual + EconomyMargin) yield return Bad("lower_economy_rate");
    }

    private static IEnumerable<ReportComment> OfBatter(PlayerData player, TeamData team, LiveStats.PlayerStats stats, LiveStats.TeamStats side)
    {
        var usual = player.Stats.StrikeRate == 0 ? side.AvgBattingStrikeRate : player.Stats.StrikeRate;
        if (stats.RunsScored > 99) yield return Good("score_century");
        if (team.Squad.Batters.IndexOf(player.ID) is 0 or 1 && !stats.OutReason.IsOut) yield return Good("survives_full_inning");
        if (stats.BallBatted >= FewestBalls && stats.StrikeRate > usual + StrikeRateMargin) yield return Good("better_strike_rate");
        if (stats.CatchBallMidAir > 2) yield return Good("assists_wickets", stats.CatchBallMidAir);
        if (stats.BallBatted >= FewestBalls && stats.StrikeRate < usual - StrikeRateMargin) yield return Bad("lower_strike_rate");
    }

    private static ReportComment Good(string key, int? number = null) => new(CommentDirection.Positive, key, number);

    private static ReportComment Bad(string key) => new(CommentDirection.Negative, key);
}

using Quendrix.Engine.Layout;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Scorecard;

/// <summary>An innings: the batsmen in their order, the total, and those who have bowled.</summary>
internal sealed class ScorecardInnings : Column
{
    private readonly IMatchReportDataProvider match;
    private readonly int inning;
    private readonly Dictionary<Guid, ScoreboardPlayerNode> batsmen = [];
    private readonly Dictionary<Guid, ScoreboardBLPlayerNode> bowlers = [];
    private readonly ScoreboardSummaryNode summary = new();

    /// <param name="inning">1 or 2.</param>
    /// <param name="hasStars">There is room for the players' quality.</param>
    public ScorecardInnings(IMatchReportDataProvider match, int inning, bool hasStars)
    {
        (this.match, this.inning) = (match, inning);
        var (batting, bowling) = (match.GetBattingTeam(inning), match.GetBowlingTeam(inning));
        Add(ScoreboardTitleNode.OfBatsmen(hasStars));
        foreach (var player in batting.Squad.Batters.Distinct())
            batsmen[player] = Add(new ScoreboardPlayerNode { HasStars = hasStars, CA = AbilityOf(batting, player) });
        Add(summary);
        Add(ScoreboardTitleNode.OfBowlers(bowling.Club.Name, hasStars));
        foreach (var player in bowling.Squad.Bolwers.Distinct())
            bowlers[player] = Add(new ScoreboardBLPlayerNode { Active = false, HasStars = hasStars, CA = AbilityOf(bowling, player) });
    }

    /// <summary>While it is played, who bowls comes first.</summary>
    /// <param name="bowler">Who bowls now; empty when the innings is over.</param>
    public void Refresh(Guid bowler)
    {
        var (batting, bowling) = (match.GetBattingStats(inning), match.GetBattingStats(3 - inning));
        foreach (var (player, row) in batsmen) row.SetData(match, player, StatsOf(batting, player), isOver: bowler == Guid.Empty);
        summary.SetData(batting);
        foreach (var (player, row) in bowlers)
        {
            var stats = StatsOf(bowling, player);
            row.Active = stats.BallBowled > 0 || player == bowler;
            if (row.Active) row.SetData(match, player, stats, isBowling: player == bowler);
        }
        if (bowlers.TryGetValue(bowler, out var current)) current.Index = summary.Index + 2;
    }

    private static float AbilityOf(TeamData team, Guid player) => team.Squad.GetPlayerData(player)?.CA ?? 0;

    private static LiveStats.PlayerStats StatsOf(LiveStats.TeamStats side, Guid player) =>
        side.PlayersStats.GetValueOrDefault(player) ?? new LiveStats.PlayerStats();
}

/*
 * Compares two teams in a table: a head with both clubs, then one row per figure. Each row holds a
 * function that takes its figure from a team's statistics, and Show passes both teams to all rows.
 */
using Quendrix.Engine.Layout;
using Quendrix.Model.Account;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports;

/// <summary>What both sides of a match have done, side by side.</summary>
public sealed class MatchStatistics : Column
{
    /// <summary>
    /// Null means that there is no figure yet, as opposed to a counted 0: a side with 12 balls and
    /// no fours has 0, one without a ball has null. The economy rate depends on its own value
    /// instead.
    /// </summary>
    private readonly StatisticRow[] rows =
    [
        new("runs", static side => HasBatted(side) ? side.Runs : null), new("boundary4", static side => HasBatted(side) ? side.Boundry4 : null), new("boundary6", static side => HasBatted(side) ? side.Boundry6 : null),
        new("avg_strike_rate", static side => HasBatted(side) ? side.AvgBattingStrikeRate : null), new("avg_econ_rate", static side => side.AvgEconomyRate > 0 ? side.AvgEconomyRate : null) { Decimals = 2, IsLessBetter = true },
        new("wickets_lost", static side => HasBatted(side) ? side.WicketsLost : null) { IsLessBetter = true }, new("extras", static side => HasBatted(side) ? side.Extras : null),
        new("thirties", static side => HasBatted(side) ? side.Thirties : null), new("centuries", static side => HasBatted(side) ? side.Centuries : null), new("run_rate", static side => HasBatted(side) ? side.RunRate : null) { Decimals = 2 },
    ];

    /// <summary>
    /// The rows shown are the same objects as in the field, so Show updates them in place.
    /// </summary>
    public MatchStatistics(ClubData home, ClubData away) : base(10, new Insets(28, 12)) => Children = [new StatisticHead(home, away), .. rows];

    public void Show(LiveStats.TeamStats home, LiveStats.TeamStats away)
    {
        foreach (var row in rows) row.Show(home, away);
    }

    private static bool HasBatted(LiveStats.TeamStats side) => side.playTime.BallsBowled > 0;
}

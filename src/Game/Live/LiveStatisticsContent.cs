using Quendrix.Engine.Layout;
using Quendrix.Game.Reports;
using Quendrix.Model.Live;

namespace Quendrix.Game.Live;

/// <summary>What both sides have done so far, side by side.</summary>
internal sealed class LiveStatisticsContent : Column
{
    private readonly LiveMatchData match;
    private readonly StatisticRow[] rows;

    public LiveStatisticsContent(LiveMatchData match) : base(10, new Insets(28, 12))
    {
        this.match = match;
        Add(new StatisticHead(match.HomeTeam.Club, match.AwayTeam.Club));
        rows =
        [
            new("runs", static side => HasBatted(side) ? side.Runs : null), new("boundary4", static side => HasBatted(side) ? side.Boundry4 : null), new("boundary6", static side => HasBatted(side) ? side.Boundry6 : null),
            new("avg_strike_rate", static side => HasBatted(side) ? side.AvgBattingStrikeRate : null), new("avg_econ_rate", static side => side.AvgEconomyRate > 0 ? side.AvgEconomyRate : null) { Decimals = 2, IsLessBetter = true },
            new("wickets_lost", static side => HasBatted(side) ? side.WicketsLost : null) { IsLessBetter = true }, new("extras", static side => HasBatted(side) ? side.Extras : null),
            new("thirties", static side => HasBatted(side) ? side.Thirties : null), new("centuries", static side => HasBatted(side) ? side.Centuries : null), new("run_rate", static side => HasBatted(side) ? side.RunRate : null) { Decimals = 2 },
        ];
        foreach (var row in rows) Add(row);
    }

    private static bool HasBatted(LiveStats.TeamStats side) => side.playTime.BallsBowled > 0;

    public void Refresh()
    {
        foreach (var row in rows) row.Show(match.Stats.HomeStats, match.Stats.AwayStats);
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>Six honours, each for the best of both sides.</summary>
internal sealed class MatchReportTopPerformer : Element
{
    private static readonly (CARDTYPE Card, string Title, Func<LiveStats.PlayerStats, double> Value)[] Honours =
    [
        (CARDTYPE.MostRuns, "most_runs", static player => player.RunsScored),
        (CARDTYPE.MostWicket, "most_wickets", static player => player.WicketsTaken),
        (CARDTYPE.MostSixes, "most_sixes", static player => player.Scored6),
        (CARDTYPE.MostFours, "most_fours", static player => player.Scored4),
        (CARDTYPE.BestStrikeRates, "best_strike_rates", static player => player.BallBatted < PlayerComments.FewestBalls ? 0 : player.StrikeRate),
        (CARDTYPE.BestEconomies, "best_economies", static player => player.Economy),
    ];

    public MatchReportTopPerformer(MatchReportData report)
    {
        Flow = new RowsFlow { Rows = [(360, 3), (360, 3)], HighRows = [(360, 2), (360, 2), (360, 2)], Spacing = 20, Padding = new Insets(25, 20) };
        foreach (var (card, title, value) in Honours)
            Add(new MatchReportTopPerformerNode(card, Localize(title), TopPerformers.Find(report, value, lowest: card == CARDTYPE.BestEconomies)));
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Reports.Highlights;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>The score, and below it the moments of one innings at a time.</summary>
internal sealed class HilightsReportContent : Column
{
    public HilightsReportContent(MatchReportData report) : base(8, new Insets(0, 12, 0, 0))
    {
        var moments = report.hilightData.Where(static moment => moment.eventType != MatchRecordEvent.Event.TEAM_BATS_FIRST)
            .ToLookup(static moment => moment.inning);
        Children =
        [
            new Column(padding: new Insets(28, 0)) { Children = [new StatisticHead(report.homeTeam.Club, report.awayTeam.Club)] },
            new Row(20, align: Align.Center)
            {
                Children = [ScoreOf(report.homeStats), new Label { Text = "–", Style = Lettering.Title }, ScoreOf(report.awayStats)],
            },
            new Label { Text = report.WonByText(), Style = Lettering.Note, TextAlign = Align.Center },
            new Label { Text = TellToss(report), Style = Lettering.Small, SmallestSize = Lettering.Smallest, TextAlign = Align.Center },
            new TabPages((Localize("inning_1"), () => Innings(1)), (Localize("inning_2"), () => Innings(2))),
        ];

        Row Innings(int inning)
        {
            var list = new HighlightsInnings(report, inning);
            list.Show([.. moments[inning]], followsNewest: false);
            return new Row(vertical: Align.Stretch) { Children = [list] };
        }
    }

    private static string TellToss(MatchReportData report)
    {
        var toss = TossResult.Of(report);
        return Localize(toss.Bats ? "toss_bat" : "toss_bowl", toss.Winner.Name);
    }

    private static Label ScoreOf(LiveStats.TeamStats side) =>
        new() { Text = $"{side.Runs}/{side.WicketsLost} {Localize("overs_short", MatchTexts.Overs(side.playTime.BallsBowled))}", Style = Lettering.Title };
}

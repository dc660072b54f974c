using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>How good both squads were, and what they did.</summary>
internal sealed class StatisticsReportContent : Column
{
    public StatisticsReportContent(MatchReportData report) : base(4)
    {
        var figures = new BaseMatchStatisticContent(report.homeTeam.Club, report.awayTeam.Club);
        figures.Show(report.homeStats, report.awayStats);
        Children =
        [
            new Row(padding: new Insets(28, 12, 28, 0)) { Children = [QualityOf(report.homeTeam), new Gap(), QualityOf(report.awayTeam)] },
            new ScrollView { Grow = 1, Content = figures },
        ];
    }

    private static Row QualityOf(TeamData side) => new(16)
    {
        Children =
        [
            new Stars(30) { Value = side.Squad.CAStar },
            new Label { Text = FormattableString.Invariant($"{side.Squad.CAScore:0.0}%"), Style = Lettering.Strong },
        ],
    };
}

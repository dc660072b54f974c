using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The head of a report, above all its tabs: which match it was, and how it ended.</summary>
internal sealed class ReportBanner : Row
{
    private const float TitleWidth = 250;

    public ReportBanner(MatchData match, MatchReportData report) : base(20)
    {
        Height = 196;
        Children =
        [
            new Column(4)
            {
                Width = TitleWidth,
                Children =
                [
                    new Label { Text = Localize("report_title"), Style = Lettering.Title with { Color = Ink.White }, SmallestSize = Lettering.Smallest },
                    Note(report.SeasonDay == 0 ? Localize(match.LeagueType.ToString())
                        : Localize("competition_day", Localize(match.LeagueType.ToString()), report.SeasonDay)),
                    Note(TimeFormat.GetDay(TimeFormat.ToLocal(match.Time))),
                ],
            },
            new Column(8, align: Align.Center)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Row(20)
                    {
                        Children =
                        [
                            new ReportSide(report.homeTeam.Club, report.homeStats, isHome: true, isWinner: !report.IsAwayWon),
                            new Label { Text = "–", Style = Lettering.Score with { Color = Ink.White } },
                            new ReportSide(report.awayTeam.Club, report.awayStats, isHome: false, isWinner: !report.IsHomeWon),
                        ],
                    },
                    new Row(align: Align.Center)
                    {
                        Children =
                        [
                            new Badge(40)
                            {
                                Radius = 20, Flow = new RowFlow { Padding = new Insets(24, 0) }, Text = match.WonByText(), Color = Ink.Gold,
                                TextColor = Ink.Dark,
                            },
                        ],
                    },
                ],
            },
        ];
    }

    private static Label Note(string text) =>
        new() { Text = text, Style = Lettering.Small with { Color = Ink.White }, SmallestSize = Lettering.Smallest };
}

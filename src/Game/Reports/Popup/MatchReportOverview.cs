using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The match at a glance: the score, what decided it, and what it earned.</summary>
internal sealed class MatchReportOverview : Column
{
    public MatchReportOverview(MatchData match, MatchReportData report, MatchReward? reward) : base(10, new Insets(40, 18))
    {
        var start = match.Time.ToLocalTime();
        Children =
        [
            new Label
            {
                Text = report.SeasonDay == 0 ? $"{start:ddd, d/M}" : $"{Localize("season_day_number", report.SeasonDay)} · {start:ddd, d/M}",
                Style = Lettering.Note, TextAlign = Align.Center,
            },
            new Row(align: Align.Center)
            {
                Children =
                [
                    new ReportSide(report.homeTeam.Club, report.homeStats), new Label { Text = "–", Style = Lettering.Score }, new ReportSide(report.awayTeam.Club, report.awayStats),
                ],
            },
            new Label { Text = match.WonByText(), Style = Lettering.Strong, Wraps = true, TextAlign = Align.Center },
            new Label { Text = Localize("man_of_match", report.GetNameFromID(report.manOfMatch)), Style = Lettering.Note, TextAlign = Align.Center },
            new Column(10) { Children = [.. TeamComments.Of(report, match.Time).Select(static comment => new CommentLine(comment))] },
            new Gap(),
            new Panel { Fill = Surface.Head, Radius = 18, Flow = new ColumnFlow { Padding = new Insets(28, 12), Horizontal = Align.Center }, Children = [RewardOf(reward)] },
        ];
    }

    private static Element RewardOf(MatchReward? reward)
    {
        Amount[] earned = reward is null ? [] : [.. Earnings.Of(reward, Lettering.Title)];
        return earned.Length > 0
            ? new Row(40, align: Align.Center) { Children = earned }
            : new Label { Text = Localize("match_report_no_achievement"), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true };
    }
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The match at a glance: the score, what decided it, and what it earned.</summary>
internal sealed class MatchReportOverview : Column
{
    public MatchReportOverview(MatchData match, MatchReportData report, MatchReward? reward) : base(14, new Insets(40, 22))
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
            new Panel { Fill = Surface.Head, Radius = 18, Flow = new ColumnFlow { Padding = new Insets(28, 20), Horizontal = Align.Center }, Children = [RewardOf(reward)] },
        ];
    }

    private static Element RewardOf(MatchReward? reward)
    {
        if (reward is null) return new Label { Text = Localize("match_report_no_achievement"), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true };
        var earned = new Row(40, align: Align.Center);
        Add(UIManager.IconType.Money, reward.Money);
        Add(UIManager.IconType.Token, reward.Tokens);
        Add(UIManager.IconType.Health, reward.HealthPack);
        Add(UIManager.IconType.Morale, reward.MoralePack);
        Add(UIManager.IconType.Rest, reward.RestPack);
        return earned;

        void Add(UIManager.IconType type, decimal amount)
        {
            if (amount != 0) earned.Add(new Amount(type, amount) { Style = Lettering.Title });
        }
    }
}

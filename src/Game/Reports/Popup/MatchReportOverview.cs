using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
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
                Text = report.SeasonDay == 0 ? TimeFormat.GetDay(start) : $"{Localize("season_day_number", report.SeasonDay)} · {TimeFormat.GetDay(start)}",
                Style = Lettering.Note, TextAlign = Align.Center,
            },
            new Row(align: Align.Center)
            {
                Children =
                [
                    new ReportSide(report.homeTeam.Club, report.homeStats), new Label { Text = "–", Style = Lettering.Score },
                    new ReportSide(report.awayTeam.Club, report.awayStats),
                ],
            },
            new Label { Text = match.WonByText(), Style = Lettering.Strong, Wraps = true, TextAlign = Align.Center },
            new Label { Text = Localize("man_of_match", report.GetNameFromID(report.manOfMatch)), Style = Lettering.Note, TextAlign = Align.Center },
            new Row(24) { Grow = 1, Children = [CommentsOn(report), StickersOf(report)] },
            new Panel
            {
                Fill = Surface.Head, Radius = 18, Flow = new RowFlow { Spacing = 40, Padding = new Insets(28, 12), Horizontal = Align.Center },
                Children = [RewardOf(match.LeagueType, reward), .. ShareButtonOf(match, report)],
            },
        ];
    }

    private static Column CommentsOn(MatchReportData report) =>
        new(10) { Width = 0, Grow = 1, Children = [.. TeamComments.Of(report).Select(static comment => new CommentLine(comment))] };

    /// <summary>Only victories are shared.</summary>
    private static IEnumerable<ShareButton> ShareButtonOf(MatchData match, MatchReportData report)
    {
        if (report.TryGetIsUserWon(out var isWon) && isWon && FacebookShareId.WinMatch(match.LeagueType) is { Length: > 0 } id)
            yield return new ShareButton(id);
    }

    /// <summary>The nearest to its goal comes first.</summary>
    private static ScrollView StickersOf(MatchReportData report)
    {
        var moved = report.homeTeam.Club.ID == report.UserClubID ? report.HomeAchievementProgress : report.AwayAchievementProgress;
        var stickers = from progress in moved
                       orderby (float)progress.Progress / progress.Target descending
                       let achievement = DataManager.Instance.Achievements.Find(known => known.ID == progress.AchievementID)
                       where achievement is not null
                       select new ReportStickerPregressNode(progress, achievement);
        return new ScrollView
        {
            Width = 0, Grow = 1, Height = ReportStickerPregressNode.NodeHeight, Active = moved.Count > 0, Horizontal = true, Vertical = false,
            ShowsShadows = true, ShowsBars = false,
            Content = new Row(14) { Children = [.. stickers] },
        };
    }

    private static Element RewardOf(CompetitiveType competition, MatchReward? reward)
    {
        Amount[] earned = reward is null ? [] : [.. Earnings.Of(reward, Lettering.Title)];
        return earned.Length > 0
            ? new Column(2, align: Align.Center)
            {
                Children =
                [
                    new Row(40, align: Align.Center) { Children = earned },
                    new Label { Text = Earnings.DescribeRest(reward!), Style = Lettering.Note, TextAlign = Align.Center },
                ],
            }
            : new Label
            {
                Text = Localize(competition == CompetitiveType.Cup ? "match_report_cup_reward" : "match_report_no_achievement"),
                Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true,
            };
    }
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Account;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>The match at a glance: what decided it, who was the best, how far it brought the club, and what it earned.</summary>
internal sealed class MatchReportOverview : Column
{
    private const float BestPlayerWidth = 400;

    private const float BestPlayerHeight = 324;

    /// <summary>In a window so high there is room for what both sides have done, also below achievements.</summary>
    private const float HighWindow = 1500;

    /// <param name="isPlayed">By the manager's own club: the match counts for him.</param>
    /// <param name="isOwn">He was for one of the sides. Whoever wasn't compares what both have done.</param>
    public MatchReportOverview(MatchData match, MatchReportData report, MatchReward? reward, bool isPlayed, bool isOwn)
    {
        var isHome = report.homeTeam.Club.ID == report.UserClubID;
        var stickers = new ReportStickers(!isPlayed ? [] : isHome ? report.HomeAchievementProgress : report.AwayAchievementProgress);
        Children =
        [
            new Column(20, new Insets(32, 24))
            {
                Grow = 1,
                Children =
                [
                    new Row(24, vertical: Align.Stretch)
                    {
                        Grow = isOwn ? 0 : 1,
                        Children =
                        [
                            isOwn ? new ReportReasons(report) { Width = 0, Grow = 1 } : Compare(report),
                            new Column { Width = BestPlayerWidth, Children = [new ReportBestPlayer(report) { Height = BestPlayerHeight }] },
                        ],
                    },
                    new Label { Text = Localize("achievements"), Style = Lettering.Strong, Active = !stickers.IsEmpty },
                    stickers,
                    new Row(vertical: Align.Stretch)
                    {
                        Grow = 1, Active = isOwn && (stickers.IsEmpty || Engine.Stage.Current.CanvasSize.Y >= HighWindow), Children = [Compare(report)],
                    },
                ],
            },
            new Panel
            {
                Fill = Surface.Foot, Height = 92, Flow = new RowFlow { Spacing = 32, Padding = new Insets(32, 0) },
                Children = [.. RewardOf(match.LeagueType, reward), new Gap(), .. isPlayed ? ShareButtonOf(match, report) : []],
            },
        ];
        stickers.Active = !stickers.IsEmpty;
    }

    private static ScrollView Compare(MatchReportData report)
    {
        var statistics = new BaseMatchStatisticContent(report.homeTeam.Club, report.awayTeam.Club);
        statistics.Show(report.homeStats, report.awayStats);
        return new ScrollView { Width = 0, Grow = 1, Content = statistics };
    }

    /// <summary>Only victories are shared.</summary>
    private static IEnumerable<ShareButton> ShareButtonOf(MatchData match, MatchReportData report)
    {
        if (report.TryGetIsUserWon(out var isWon) && isWon && FacebookShareId.WinMatch(match.LeagueType) is { Length: > 0 } id)
            yield return new ShareButton(id);
    }

    private static IEnumerable<Element> RewardOf(CompetitiveType competition, MatchReward? reward)
    {
        Amount[] earned = reward is null ? [] : [.. Earnings.Of(reward, Lettering.Heading)];
        return earned.Length > 0
            ?
            [
                new Label { Text = Localize("income"), Style = Lettering.Medium }, .. earned,
                new Label { Text = Earnings.DescribeRest(reward!), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            ]
            :
            [
                new Label
                {
                    Text = Localize(competition == CompetitiveType.Cup ? "match_report_cup_reward" : "match_report_no_achievement"),
                    Style = Lettering.Body with { Color = Ink.Soft }, SmallestSize = Lettering.Smallest,
                },
            ];
    }
}

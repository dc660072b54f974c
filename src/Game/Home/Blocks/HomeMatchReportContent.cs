using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Reports;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Home.Blocks;

/// <summary>How the club's last match ended, what decided it, and what it earned.</summary>
public sealed class HomeMatchReportContent : HomeBlock
{
    private readonly HomeIncome income = new() { Grow = 1 };
    private MatchData match;

    public HomeMatchReportContent()
    {
        Title = Localize("previously_comp");
        Padding = new Insets(28, 12);
        Foot = [income, new TextButton(Localize("match_report"), () => MatchReports.Open(match)) { Weight = ButtonWeight.Outlined }];
        HasFoot = false;
    }

    /// <param name="report">Null: only the score is known.</param>
    public void SetMatchResultData(MatchData match, ReportAndReward? report)
    {
        this.match = match;
        Note = Localize(match.LeagueType.ToString());
        Accent = ColorUtil.GetCompetitiveColor(match.LeagueType);
        income.SetMatchRewards(report?.matchReward);
        HasFoot = true;
        Show(new Column(8, align: Align.Center)
        {
            Children =
            [
                new Row(12)
                {
                    Children =
                    [
                        new ClubEmblem(90, match.HomeClub),
                        new FirstBat(isSeen: match.HomeBatFirst),
                        new Label
                        {
                            Text = $"{match.HomeScore} – {match.AwayScore}", Style = Lettering.Score, SmallestSize = Lettering.Smallest,
                            TextAlign = Align.Center, Grow = 1,
                        },
                        new FirstBat(isSeen: !match.HomeBatFirst),
                        new ClubEmblem(90, match.AwayClub),
                    ],
                },
                new Label { Text = match.WonByText(), Style = Lettering.Small, Wraps = true, TextAlign = Align.Center },
                .. report is null ? InningsOf(match) : CommentsOn(report.matchReport),
            ],
        });
    }

    public void SetMatchNotExistContent()
    {
        Note = "";
        HasFoot = false;
        Show(new EmptyNote(Localize("no_match_played")));
    }

    private static IEnumerable<Element> CommentsOn(MatchReportData report) =>
        TeamComments.Of(report).Select(static comment => new CommentLine(comment, Lettering.Small.Size));

    private static IEnumerable<Element> InningsOf(MatchData match)
    {
        HomeInnings[] innings =
        [
            new(match.HomeClub.Name, match.HomeScore, match.HomeWicketLost, match.HomePlayTime),
            new(match.AwayClub.Name, match.AwayScore, match.AwayWicketLost, match.AwayPlayTime),
        ];
        return match.HomeBatFirst ? innings : innings.Reverse();
    }
}

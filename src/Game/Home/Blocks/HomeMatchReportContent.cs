using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home.Blocks;

/// <summary>How the club's last match ended.</summary>
public sealed class HomeMatchReportContent : HomeBlock
{
    public HomeMatchReportContent()
    {
        Title = Localize("previously_comp");
        Padding = new Insets(28, 20);
    }

    public void SetMatchResultData(MatchData match)
    {
        Note = Localize(match.LeagueType.ToString());
        Accent = ColorUtil.GetCompetitiveColor(match.LeagueType);
        HomeInnings[] innings =
        [
            new(match.HomeClub.Name, match.HomeScore, match.HomeWicketLost, match.HomePlayTime),
            new(match.AwayClub.Name, match.AwayScore, match.AwayWicketLost, match.AwayPlayTime),
        ];
        Show(new Column(16, align: Align.Center)
        {
            Children =
            [
                new Row(12)
                {
                    Children =
                    [
                        Emblem(match.HomeClub),
                        new Label
                        {
                            Text = $"{match.HomeScore} – {match.AwayScore}", Style = Lettering.Score, SmallestSize = Lettering.Smallest,
                            TextAlign = Align.Center, Grow = 1,
                        },
                        Emblem(match.AwayClub),
                    ],
                },
                new Label { Text = match.WonByText(), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center },
                .. match.HomeBatFirst ? innings : innings.Reverse(),
            ],
        });
    }

    public void SetMatchNotExistContent()
    {
        Note = "";
        Show(new EmptyNote(Localize("no_match_played")));
    }

    private static EmblemImage Emblem(ClubInfoData club) =>
        new() { Emblem = club.EmblemData, IsOwn = club.ID == UserManager.Instance.ClubData!.ID, Width = 120, Height = 120 };
}

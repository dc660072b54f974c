using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home.Blocks;

/// <summary>The club's next match: who meets whom, when, and how well the squad is prepared.</summary>
public sealed class HomeMatchPreviewContent : HomeBlock
{
    /// <summary>Whatever the countdown says, the clubs stay where they are.</summary>
    private const float MiddleWidth = 230;

    private readonly TextButton matchPreviewButton;
    private MatchData match;

    public HomeMatchPreviewContent()
    {
        Title = Localize("next_match");
        Foot = [new PreparationGroup { Grow = 1 }, matchPreviewButton = new TextButton("", () => MatchOpening.Open(match))];
        HasFoot = false;
    }

    /// <param name="match">The same match, as the fixtures know it.</param>
    public void SetMatchData(HomePageData preview, MatchData match)
    {
        this.match = match;
        Note = Localize("competition_day", Localize(preview.MatchType.ToString()), match.SeasonDay);
        Accent = ColorUtil.GetCompetitiveColor(preview.MatchType);
        matchPreviewButton.Text = Localize(MatchStates.Of(match) == MatchState.Playing ? "watch_match" : "match_preview");
        var clubs = new Row(vertical: Align.Stretch)
        {
            Children =
            [
                new HomeMatchSide(preview.HomeClub),
                new Column(8, align: Align.Center, horizontal: Align.Center)
                {
                    Width = MiddleWidth,
                    Children =
                    [
                        new MatchStart(preview.Time.ToUniversalTime()),
                        new Label { Text = "VS", Style = Lettering.Score with { Size = 64, Color = Ink.Green } },
                        new Label { Text = preview.StadiumName, Style = Lettering.Note, Wraps = true, MaxLines = 2, TextAlign = Align.Center },
                    ],
                },
                new HomeMatchSide(preview.AwayClub),
            ],
        };
        Show(new Column(align: Align.Center) { Children = [clubs] });
        HasFoot = true;
    }

    /// <param name="text">Why there is none.</param>
    public void SetMatchNotExistContent(string text)
    {
        Note = "";
        HasFoot = false;
        Show(new Column(24, new Insets(40, 28), Align.Center, Align.Center)
        {
            Children =
            [
                new EmblemImage { IsOwn = true, Width = 190, Height = 190 },
                new Label { Text = text, Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center },
            ],
        });
    }
}

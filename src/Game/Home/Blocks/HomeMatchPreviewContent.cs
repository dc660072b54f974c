using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Home.Blocks;

/// <summary>The club's next match: who meets whom, when, and how well the squad is prepared.</summary>
public sealed class HomeMatchPreviewContent : HomeBlock
{
    /// <summary>Whatever the countdown says, the clubs stay where they are.</summary>
    private const float MiddleWidth = 250;

    private readonly PreparationGroup preparationGroup = new() { Grow = 1 };

    public HomeMatchPreviewContent()
    {
        Title = Localize("next_match");
        Foot = [preparationGroup];
        HasFoot = false;
    }

    public void SetMatchData(HomePageData match, int seasonDay)
    {
        Note = Localize("competition_day", Localize(match.MatchType.ToString()), seasonDay);
        Accent = ColorUtil.GetCompetitiveColor(match.MatchType);
        Show(new Row(vertical: Align.Stretch)
        {
            Children =
            [
                new HomeMatchSide(match.HomeClub),
                new Column(8, align: Align.Center, horizontal: Align.Center)
                {
                    Width = MiddleWidth,
                    Children = [new MatchStart(match.Time.ToUniversalTime()), new Label { Text = "VS", Style = Lettering.Score with { Size = 64, Color = Ink.Green } }],
                },
                new HomeMatchSide(match.AwayClub),
            ],
        });
        HasFoot = true;
    }

    public void SetMatchNotExistContent()
    {
        Note = "";
        HasFoot = false;
        Show(new Column(24, new Insets(40, 28), Align.Center, Align.Center)
        {
            Children =
            [
                new EmblemImage { IsOwn = true, Width = 190, Height = 190 },
                new Label { Text = Localize("preseason_text"), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center },
            ],
        });
    }
}

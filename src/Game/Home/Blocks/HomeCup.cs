using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Blocks;

/// <summary>Calls to the cup.</summary>
public sealed class HomeCup : Panel
{
    public HomeCup()
    {
        Fill = Surface.Banner;
        Radius = 24;
        Shadow = Surface.CardShadow;
        Flow = new RowFlow { Spacing = 26, Padding = new Insets(36, 0) };
        Children =
        [
            new Image { Width = 150, Height = 150, SpriteName = "trophy" },
            new Column(10, horizontal: Align.Start)
            {
                Grow = 1,
                Children =
                [
                    new Label { Text = Localize("cup"), Style = Lettering.Banner with { LineHeight = 0.9f } },
                    new Label { Text = Localize("cup_call"), Style = Lettering.Body with { Color = Ink.Mint }, Wraps = true },
                    new TextButton(Localize("play_now"), OpenCup) { Weight = ButtonWeight.Gold },
                ],
            },
        ];
    }

    private static void OpenCup() => TopMenu.Instance!.Menu.OpenPage(Page.Cup);
}

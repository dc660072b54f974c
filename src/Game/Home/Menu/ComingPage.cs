using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Menu;

/// <summary>Stands where a page will be, and says so.</summary>
internal sealed class ComingPage : BaseContentCanvas
{
    public ComingPage(string key) => Add(new Card
    {
        Place = Place.Center(780, float.NaN, y: -56), Padding = new Insets(56, 48), Spacing = 16,
        Body =
        [
            new Image { Height = 140, SpriteName = key },
            new Label { Text = Localize(key), Style = Lettering.Title, TextAlign = Align.Center },
            new Label { Text = Localize("coming_page"), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center },
            new Row(align: Align.Center, padding: new Insets(0, 16, 0, 0)) { Children = [new TextButton(Localize("home"), GoHome)] },
        ],
    });

    /// <summary>None: there is nothing to explain yet.</summary>
    public override string HelpTopic => "";

    private static void GoHome() => TopMenu.Instance!.Menu.OpenPage(Page.Home);
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Shop;

/// <summary>Leads to where favour is earned, and says how much.</summary>
internal sealed class FavourWay : Button
{
    private readonly Label note = new() { Style = Lettering.Small with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest };
    private readonly Label favour = new() { Style = Lettering.Strong with { Color = Ink.Gold } };

    /// <param name="title">The key of its text.</param>
    /// <param name="tab">Of the alliance's page.</param>
    public FavourWay(string picture, string title, string tab)
    {
        (Name, Height, Look) = (tab, 84, new PanelLook { Fill = Surface.Deep.WithAlpha(110), Radius = 16 });
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 6) };
        var name = new Label
        {
            Text = Localize(title), Style = Lettering.Strong with { Size = 24, Color = Ink.White, LineHeight = 0.95f }, SmallestSize = Lettering.Smallest,
        };
        Children =
        [
            new Image { SpriteName = picture, Width = 44, Height = 44 }, new Column { Width = 0, Grow = 1, Children = [name, note] }, favour,
            new Image { SpriteName = "forward", Width = 28, Height = 28, Tint = Ink.White },
        ];
        Clicked.Add(() => IPageMenu.Current!.OpenPage(Page.Alliance, subject: tab));
    }

    public string Note
    {
        init => note.Text = value;
    }

    public int Favour
    {
        init => favour.Text = value > 0 ? $"+{value}" : "";
    }
}

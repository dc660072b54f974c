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
    /// <param name="tab">Of the alliance's page.</param>
    public FavourWay(string picture, string title, string note, int favour, string tab)
    {
        (Name, Height, Look) = (tab, 84, new PanelLook { Fill = Surface.Deep.WithAlpha(110), Radius = 16 });
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(18, 6) };
        Children =
        [
            new Image { SpriteName = picture, Width = 44, Height = 44 },
            new Column
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = title, Style = Lettering.Strong with { Size = 24, Color = Ink.White, LineHeight = 0.95f }, SmallestSize = Lettering.Smallest },
                    new Label { Text = note, Style = Lettering.Small with { Color = Ink.Mint }, SmallestSize = Lettering.Smallest },
                ],
            },
            new Label { Text = favour > 0 ? $"+{favour}" : "", Style = Lettering.Strong with { Color = Ink.Gold } },
            new Image { SpriteName = "forward", Width = 28, Height = 28, Tint = Ink.White },
        ];
        Clicked.Add(() => IPageMenu.Current!.OpenPage(Page.Alliance, subject: tab));
    }
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>Draws to scale how pages share out their room on screens of any shape.</summary>
public sealed class LayoutsPopup : BasePopup
{
    private const float PageWidth = 1920;
    private const float PictureWidth = 1100;
    private const float PictureHeight = 700;

    private static readonly (string Screen, float Ratio)[] screens =
    [
        ("4:3", LayoutRatio.RatioContent_4x3), ("16:9", LayoutRatio.RatioContent_16x9), ("18.5:9", LayoutRatio.RatioContent_18_5x9),
        ("19.5:9", LayoutRatio.RatioContent_SafeZoneIPhoneX),
    ];

    private readonly PageLayout[] layouts = [.. Implementations<PageLayout>.MakeAll().OrderBy(static layout => layout.Name)];
    private readonly DropDown pages;
    private readonly Segments shapes = new(screens.Select(static screen => screen.Screen));
    private readonly Element picture = new() { Height = PictureHeight };

    public LayoutsPopup()
    {
        pages = new DropDown { Width = 420, Options = [.. layouts.Select(static layout => new DropDownOption(layout.Name))], Chosen = 0 };
        Frame = new PopupFrame(Localize("layouts"), width: PictureWidth + 100) { Body = [new Row { Children = [pages, new Gap(), shapes] }, picture] };
        foreach (var choice in new[] { pages.Changed, shapes.Changed }) choice.Add(_ => Show());
        shapes.Chosen = 1;
    }

    private void Show()
    {
        var contentHeight = PageWidth / screens[shapes.Chosen].Ratio;
        var scale = Math.Min(PictureWidth / PageWidth, PictureHeight / contentHeight);
        picture.DestroyChildren();
        picture.Add(new Panel
        {
            Place = Place.Center(PageWidth * scale, contentHeight * scale), Fill = Surface.DarkFoot, ClipsChildren = true,
            Children = [.. layouts[pages.Chosen].UpdateLayout(PageWidth, contentHeight).Select(group => Draw(group, scale))],
        });
    }

    private static Panel Draw(LayoutGroup group, float scale) => new()
    {
        Place = Place.TopLeft(group.Left * scale, group.Top * scale, group.Width * scale, group.Height * scale), Fill = Surface.Glass,
        BorderColor = Ink.Mint, BorderWidth = 2,
        Children =
        [
            new Label
            {
                Place = Place.Inside(new Insets(8, 2)), Text = group.Name, Style = Lettering.Small with { Color = Ink.White },
                SmallestSize = Lettering.Smallest,
            },
        ],
    };
}

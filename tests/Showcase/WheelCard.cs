using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>Wheels to choose a time with, and a strip that says by its shadows where it goes on.</summary>
internal sealed class WheelCard : Card
{
    private const float ValueHeight = 76;
    private const int Step = 5;

    private readonly Label time = new() { Style = Lettering.Score, TextAlign = Align.Center };
    private readonly ScrollRectSnap hours = Wheel("hours", 24, 1);
    private readonly ScrollRectSnap minutes = Wheel("minutes", 12, Step);

    public WheelCard()
    {
        Title = Say("Match time", "เวลาแข่ง");
        Accent = ColorPalette.MatchType.cup;
        Grow = 1;
        Padding = new Insets(28);
        Spacing = 28;
        Body =
        [
            time,
            new Element
            {
                Height = 7 * ValueHeight,
                Children =
                [
                    new Panel { Place = Place.Inside(new Insets(0, 3 * ValueHeight)), Fill = Surface.Selected, Radius = 16 },
                    new Row(vertical: Align.Stretch) { Place = Place.Fill, Children = [hours, minutes] },
                    Mist(Place.Top(2.5f * ValueHeight), 90),
                    Mist(Place.Bottom(2.5f * ValueHeight), 270),
                ],
            },
            new ScrollView
            {
                Name = "flags", Horizontal = true, Vertical = false, ShowsBars = false, FadesEdges = true, Height = 90,
                Content = new Row(20)
                {
                    Width = 1156,
                    Children = [.. "AUS BGD CAN FRA GBR IND JPN LKA NLD NPL NZL PAK THA ZAF".Split(' ').Select(static code => new Flag(code, 64))],
                },
            },
        ];
        foreach (var wheel in new[] { hours, minutes }) wheel.OnPage.Add(_ => ShowTime());
        hours.SetPage(18);
    }

    private static ScrollRectSnap Wheel(string name, int count, int step) => new()
    {
        Name = name, Grow = 1, IsVertical = true, PageLength = ValueHeight, isSnapEnd = true,
        Pages = [.. Enumerable.Range(0, count).Select(i => new Label
        {
            Text = $"{i * step:00}", Style = Lettering.Title, TextAlign = Align.Center, VerticalAlign = Align.Center,
        })],
    };

    /// <summary>The further from the middle, the fainter.</summary>
    private static Panel Mist(Place place, float angle) =>
        new() { Place = place, IgnoresPointer = true, Fill = new Fill(Surface.Card, Surface.Card.WithAlpha(0), angle) };

    private void ShowTime() => time.Text = $"{hours.CurrentPage:00}:{minutes.CurrentPage * Step:00}";
}

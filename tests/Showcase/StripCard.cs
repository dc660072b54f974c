using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>A strip of which the middle is chosen, and one that arrows move on.</summary>
internal sealed class StripCard : Card
{
    private static readonly string[] Nations = [.. "AUS BGD GBR IND IRL LKA NZL PAK THA ZAF ZWE".Split(' ')];

    private readonly Label chosen = new() { Name = "chosen", Style = Lettering.Title, TextAlign = Align.Center };

    public StripCard()
    {
        Title = Say("Strips", "แถบเลื่อน");
        Accent = ColorPalette.MatchType.cup;
        Grow = 1;
        Padding = new Insets(28);
        Spacing = 28;
        var nations = new ScrollRectSnap
        {
            Name = "nations", PageLength = 170, isSnapEnd = true, MiddleScale = 1.5f,
            Pages = [.. Nations.Select(static code => new Element { Children = [new Flag(code, 104) { Place = Place.Center(104, 78) }] })],
        };
        nations.OnPage.Add(page => chosen.Text = Nations[page]);
        nations.SetPage(3);
        Body =
        [
            new Element { Height = 190, Children = [nations] }, chosen,
            new ArrowStrip
            {
                Name = "prizes", Height = 220,
                Content = new Row(20, vertical: Align.Stretch) { Children = [.. Enumerable.Range(1, 12).Select(Prize)] },
            },
        ];
    }

    private static Panel Prize(int wins) => new()
    {
        Width = 200, Fill = Surface.Banner, Radius = 20, Flow = new ColumnFlow { Spacing = 12, Horizontal = Align.Center, Vertical = Align.Center },
        Children =
        [
            new Image { SpriteName = wins % 4 == 0 ? "trophy" : "gift", Width = 90, Height = 90 },
            new Label { Text = Say($"{wins} wins", $"ชนะ {wins}"), Style = Lettering.Strong with { Color = Ink.White } },
        ],
    };
}

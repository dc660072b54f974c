using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Bench;

/// <summary>1,000 elements that can all be seen: 25 cards with nine rows of a flag, a text and a coloured mark.</summary>
internal sealed class Page : Element
{
    private static readonly string[] Flags = ["in", "th", "gb", "au", "za", "pk", "lk", "bd", "nz"];

    public Page()
    {
        Place = Place.Fill;
        Flow = new GridFlow { Columns = 5, Cell = new(364, 196), Spacing = 15, Padding = new Insets(20) };
        Children = [.. Enumerable.Range(0, 25).Select(static _ => Card())];
    }

    private static Panel Card() => new()
    {
        Fill = Surface.Card, Radius = 24, Shadow = Surface.CardShadow,
        Flow = new GridFlow { Columns = 3, Cell = new(110, 56), Padding = new Insets(12, 10), Spacing = 3 },
        Children = [.. Flags.Select(Player)],
    };

    private static Row Player(string flag, int index) => new(4)
    {
        Children =
        [
            new Image { SpriteName = $"flags/{flag}", Width = 28, Height = 21 },
            new Label { Text = $"Nr {index}", Style = Lettering.Print },
            new Panel { Fill = ColorPalette.form[index % 4], Radius = 5, Width = 20, Height = 20 },
        ],
    };
}

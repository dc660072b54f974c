using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>The lower end of a tile. Without anything to do a press on it is one on the tile.</summary>
internal sealed class TileFoot : Button
{
    public TileFoot(Fill fill, IReadOnlyList<Node> contents, Action? press = null)
    {
        (Height, Fill, CatchesPointer) = (52, fill, press is not null);
        Flow = new RowFlow { Spacing = 8, Horizontal = Align.Center, Padding = new Insets(8, 0) };
        Children = contents;
        if (press is not null) Clicked.Add(press);
    }

    public static Label Text(string text, SKColor color) =>
        new() { Text = text, Style = Lettering.Strong with { Size = 22, Color = color }, SmallestSize = Lettering.Smallest };
}

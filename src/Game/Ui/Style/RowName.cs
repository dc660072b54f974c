using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>One of two names above each other in a row of a list. Where a long one has no room in its line, it takes two small ones.</summary>
public sealed class RowName : Label
{
    public RowName(TextStyle style)
    {
        // Names have no marks above or below their letters, so their lines can be closer than those of other texts.
        Style = style with { LineHeight = 0.68f };
        // Two of them have room in this height at the smallest size alone: before that, a name gets smaller in one line.
        (SmallestSize, Wraps, HighestHeight, VerticalAlign) = (Lettering.Smallest, true, 33, Align.Center);
    }
}

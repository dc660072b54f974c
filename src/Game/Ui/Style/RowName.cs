using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;

namespace Quendrix.Game.Ui.Style;

/// <summary>One of two names above each other in a row of a list. Where a long one has no room in its line, it takes two small ones.</summary>
public sealed class RowName : Label
{
    public RowName(TextStyle style)
    {
        // So close that a row has room for two names of two lines each.
        Style = style with { LineHeight = 0.68f };
        // Two lines fit in this height only at the smallest size, so a name first gets smaller in one line.
        (SmallestSize, Wraps, HighestHeight, VerticalAlign) = (Lettering.Smallest, true, 33, Align.Center);
    }
}

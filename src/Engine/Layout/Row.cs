namespace Quendrix.Engine.Layout;

/// <summary>Children side by side, in the middle of its height.</summary>
public class Row : Element
{
    public Row(float spacing = 0, Insets padding = default, Align align = Align.Start, Align vertical = Align.Center) =>
        Flow = new RowFlow { Spacing = spacing, Padding = padding, Horizontal = align, Vertical = vertical };
}

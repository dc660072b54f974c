namespace Quendrix.Engine.Layout;

/// <summary>Children below each other, as wide as it is.</summary>
public class Column : Element
{
    public Column(float spacing = 0, Insets padding = default, Align align = Align.Start, Align horizontal = Align.Stretch) =>
        Flow = new ColumnFlow { Spacing = spacing, Padding = padding, Vertical = align, Horizontal = horizontal };
}

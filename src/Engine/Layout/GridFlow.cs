using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>Children in cells of one size, row by row.</summary>
public sealed record GridFlow : Flow
{
    public required Vector2 Cell { get; init; }

    /// <summary>Zero: as many as fit.</summary>
    public int Columns { get; init; }

    /// <summary>Room between rows where it isn't <see cref="Flow.Spacing"/>.</summary>
    public float? RowSpacing { get; init; }

    /// <summary>Where rows stand in the width, the last one too. Stretched, the cells of a full row fill it.</summary>
    public Align Horizontal { get; init; }

    private float Below => RowSpacing ?? Spacing;

    internal override float MeasureWidth(Element parent)
    {
        var count = Columns > 0 ? Columns : ChildrenOf(parent).Count;
        return Padding.Width + Math.Max(0, count * (Cell.X + Spacing) - Spacing);
    }

    internal override float MeasureHeight(Element parent, float width)
    {
        var columns = ColumnsAt(width);
        var rows = (ChildrenOf(parent).Count + columns - 1) / columns;
        return Padding.Height + Math.Max(0, rows * (Cell.Y + Below) - Below);
    }

    internal override void Arrange(Element parent, Vector2 size)
    {
        var (children, columns) = (ChildrenOf(parent), ColumnsAt(size.X));
        var cellWidth = Horizontal == Align.Stretch ? (size.X - Padding.Width + Spacing) / columns - Spacing : Cell.X;
        for (var i = 0; i < children.Count; i++)
        {
            var inRow = Math.Min(columns, children.Count - i / columns * columns);
            var spare = size.X - Padding.Width - inRow * (cellWidth + Spacing) + Spacing;
            var x = Padding.Left + Offset(Horizontal, spare) + i % columns * (cellWidth + Spacing);
            children[i].GiveSlot(new Rect(x, Padding.Top + i / columns * (Cell.Y + Below), cellWidth, Cell.Y));
        }
    }

    /// <summary>How many cells stand side by side.</summary>
    public int ColumnsAt(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - Padding.Width + Spacing) / (Cell.X + Spacing)));
}

using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>Tiles of different sizes on a grid of equal cells, each in the first place that is free, row by row.</summary>
public sealed record BlockFlow : Flow
{
    public required int Columns { get; init; }

    /// <summary>A cell's width for a height of 1.</summary>
    public float Proportion { get; init; } = 1;

    /// <summary>
    /// How many columns and rows a child takes; one of each without it. Whoever wants more columns than there are gets all.
    /// </summary>
    public Func<Element, (int Columns, int Rows)>? SpanOf { get; init; }

    internal override float MeasureWidth(Element parent) =>
        Padding.Width + ChildrenOf(parent).Select(static child => child.Width).Where(static width => !float.IsNaN(width)).DefaultIfEmpty().Sum();

    internal override float MeasureHeight(Element parent, float width)
    {
        var rows = Pack(ChildrenOf(parent)).Select(static block => block.Row + block.Rows).DefaultIfEmpty(1).Max();
        return Padding.Height + rows * (CellAt(width).Y + Spacing) - Spacing;
    }

    internal override void Arrange(Element parent, Vector2 size)
    {
        var (children, cell) = (ChildrenOf(parent), CellAt(size.X));
        foreach (var (child, block) in children.Zip(Pack(children)))
            child.GiveSlot(new Rect(Padding.Left + block.Column * (cell.X + Spacing), Padding.Top + block.Row * (cell.Y + Spacing),
                block.Columns * (cell.X + Spacing) - Spacing, block.Rows * (cell.Y + Spacing) - Spacing));
    }

    private Vector2 CellAt(float width)
    {
        var cell = (width - Padding.Width + Spacing) / Columns - Spacing;
        return new Vector2(cell, cell / Proportion);
    }

    private List<Block> Pack(List<Element> children)
    {
        var (taken, blocks) = (new HashSet<(int, int)>(), new List<Block>(children.Count));
        foreach (var child in children)
        {
            var (columns, rows) = SpanOf?.Invoke(child) ?? (1, 1);
            var block = new Block(0, 0, Math.Clamp(columns, 1, Columns), Math.Max(1, rows));
            while (block.Cells.Any(taken.Contains) || block.Column + block.Columns > Columns)
                block = block.Column + block.Columns < Columns ? block with { Column = block.Column + 1 } : block with { Column = 0, Row = block.Row + 1 };
            taken.UnionWith(block.Cells);
            blocks.Add(block);
        }
        return blocks;
    }

    private readonly record struct Block(int Column, int Row, int Columns, int Rows)
    {
        public IEnumerable<(int, int)> Cells
        {
            get
            {
                for (var x = Column; x < Column + Columns; x++)
                    for (var y = Row; y < Row + Rows; y++) yield return (x, y);
            }
        }
    }
}

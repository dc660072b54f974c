using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>
/// Children in rows that fill the height. As soon as there is room for them, the high rows take the place of the usual ones, with fewer
/// children side by side.
/// </summary>
public sealed record RowsFlow : Flow
{
    /// <summary>How high each row wants to be, and how many children stand in it.</summary>
    public required IReadOnlyList<(float Height, int Count)> Rows { get; init; }

    public IReadOnlyList<(float Height, int Count)> HighRows { get; init; } = [];

    public bool HasHighRows(float height) => HighRows.Count > 0 && HeightOf(HighRows) <= height;

    internal override float MeasureWidth(Element parent) =>
        Padding.Width + ChildrenOf(parent).Select(static child => child.WantedWidth).DefaultIfEmpty().Max();

    internal override float MeasureHeight(Element parent, float width) => HeightOf(Rows);

    internal override void Arrange(Element parent, Vector2 size)
    {
        var rows = HasHighRows(size.Y) ? HighRows : Rows;
        var stretch = (size.Y - Around(rows)) / rows.Sum(static row => row.Height);
        var line = new RowFlow { Spacing = Spacing, Vertical = Align.Stretch };
        var (first, y) = (0, Padding.Top);
        foreach (var (height, count) in rows)
        {
            // A hidden one keeps its place, so that the next row doesn't move up.
            var children = parent.Children.OfType<Element>().Where(static child => child.InFlow).Skip(first).Take(count).Where(static child => child.Active);
            line.Arrange([.. children], new Rect(Padding.Left, y, size.X - Padding.Width, height * stretch));
            (first, y) = (first + count, y + height * stretch + Spacing);
        }
    }

    private float HeightOf(IReadOnlyList<(float Height, int Count)> rows) => Around(rows) + rows.Sum(static row => row.Height);

    private float Around(IReadOnlyList<(float Height, int Count)> rows) => Padding.Height + Spacing * (rows.Count - 1);
}

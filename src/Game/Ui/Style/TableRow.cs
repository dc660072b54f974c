/*
 * Builds its cells in the constructor from the columns that the table shows at that moment, and
 * keeps the actions that fill them. Show then puts an item into the cells and asks the table's
 * functions anew for colour, gap and paleness. A change to those needs another Show, whereas other
 * columns need new rows.
 */
using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Carrying;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A row of a <see cref="Table{T}"/>. It makes its cells once and shows one item after another in them.</summary>
public sealed class TableRow<T> : CarrySpot, IListRow<T>
{
    internal static readonly Insets Padding = new(28, 0);
    private const float PaleOpacity = 0.45f;
    private const float LineHeight = 2;
    private const float GapHeight = 10;

    private readonly Table<T> table;
    private readonly Action<T>[] cells;
    private readonly CarryGrip grip = new() { Place = Place.Left(28), Active = false };
    private float lineHeight = LineHeight;

    internal TableRow(Table<T> table)
    {
        this.table = table;
        Flow = new RowFlow { Padding = Padding };
        Clicked.Add(() => table.RowClicked?.Invoke(Item));
        var created = table.ShownColumns.Select(column => column.CreateCell(table.RowHeight)).ToArray();
        foreach (var (room, _) in created) Add(room);
        Add(grip);
        cells = [.. created.Select(static cell => cell.Show)];
    }

    public T Item { get; private set; } = default!;

    protected override bool IsClickable => table.RowClicked is not null && CanPress;

    /// <summary>
    /// Without a function in the table this compares null with false, so the row can be pressed.
    /// </summary>
    private bool CanPress => table.CanPress?.Invoke(Item) != false;

    public void Show(T item, int index)
    {
        Item = item;
        Spot = table.SpotOf?.Invoke(item);
        grip.Active = IsCarried;
        Fill = table.IsMarked?.Invoke(item) == true ? Surface.Selected : table.IsShaded?.Invoke(item) == true ? Surface.Tab : Surface.Card;
        // The neighbour is taken from the list in its shown order, not from Table.Items; the first
        // row has none.
        lineHeight = index > 0 && table.AreApart?.Invoke(table.List.Items[index - 1], item) == true ? GapHeight : LineHeight;
        Opacity = CanPress ? 1 : PaleOpacity;
        CatchesPointer = IsClickable || Spot is not null;
        foreach (var show in cells) show(item);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        // Drawn inside the row's top edge: a gap of 10 covers part of the row and doesn't move it.
        using var line = new SKPaint { Color = lineHeight > LineHeight ? Surface.Track : Surface.Line };
        canvas.DrawRect(0, 0, size.X, lineHeight, line);
    }
}

using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using SkiaSharp;

namespace Quendrix.Game.Ui.Style;

/// <summary>A row of a <see cref="Table{T}"/>. It makes its cells once and shows one item after another in them.</summary>
public abstract class TableRow<T> : Button, IListRow<T>, IFocusable
{
    internal static readonly Insets Padding = new(28, 0);

    private Table<T>? table;

    protected TableRow()
    {
        Flow = new RowFlow { Padding = Padding };
        Clicked.Add(() => table!.RowClicked?.Invoke(Item));
    }

    public T Item { get; private set; } = default!;

    public bool CanTakeFocus => table!.RowClicked is not null;

    /// <summary>One element for each column.</summary>
    protected abstract IReadOnlyList<Element> Cells { get; }

    public void Show(T item, int index)
    {
        Item = item;
        Fill = table!.IsMarked?.Invoke(item) == true ? Surface.Selected : Surface.Card;
        CatchesPointer = CanTakeFocus || this is IDragHandler or IDropHandler;
        ShowItem(item, index);
    }

    protected abstract void ShowItem(T item, int index);

    internal TableRow<T> In(Table<T> table, IReadOnlyList<TableColumn> columns, float height)
    {
        this.table = table;
        foreach (var (column, content) in columns.Zip(Cells)) Add(column.Cell(content, height));
        return this;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var line = new SKPaint { Color = Surface.Line };
        canvas.DrawRect(0, 0, size.X, 2, line);
    }
}

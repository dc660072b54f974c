using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Heads, some of which sort, and below them rows of any number; only those that can be seen exist.</summary>
public class Table<T> : Column
{
    private const float HeadHeight = 44;

    private readonly ListView<T> list;
    private readonly SortingButton[] sortingButtons;

    /// <param name="createRow">Makes a row; its <see cref="TableRow{T}.Cells"/> stand below the heads.</param>
    public Table(IReadOnlyList<TableColumn> columns, Func<TableRow<T>> createRow, float rowHeight = 72)
    {
        Grow = 1;
        var heads = new Panel { Fill = Surface.Head, Height = HeadHeight, Flow = new RowFlow { Padding = TableRow<T>.Padding } };
        foreach (var column in columns) heads.Add(column.Cell(HeadOf(column), HeadHeight));
        Add(heads);
        Add(list = new ListView<T> { Grow = 1, RowHeight = rowHeight, CreateRow = () => createRow().In(this, columns, rowHeight) });
        sortingButtons = [.. heads.All<SortingButton>()];
        foreach (var button in sortingButtons) button.OnSorting.Add(Sort);
    }

    /// <summary>A table of nothing but texts, one for each column.</summary>
    public Table(IReadOnlyList<TableColumn> columns, Func<T, IReadOnlyList<string>> texts, float rowHeight = 60)
        : this(columns, () => new TextRow<T>(columns.Count, texts), rowHeight)
    {
    }

    public IReadOnlyList<T> Items
    {
        get => list.Items;
        set => list.Items = value;
    }

    public ListView<T> List => list;

    /// <summary>Told which item was pressed. Without anybody to tell, rows can't be pressed.</summary>
    public Handlers<Action<T>> RowClicked { get; } = [];

    /// <summary>Told which head was pressed; it knows the column and the direction.</summary>
    public Handlers<Action<SortingButton>> Sorting { get; } = [];

    /// <summary>Marks rows, as that of the player's own club.</summary>
    public Func<T, bool>? IsMarked { get; set; }

    public void Refresh() => list.Refresh();

    private static Element HeadOf(TableColumn column) => column.SortBy is { } type
        ? new SortingButton(column.Title, type, column.Align) { Height = HeadHeight, isDefaultAsDescending = column.LargestFirst }
        : new Label { Text = column.Title, Style = Lettering.Small, SmallestSize = Lettering.Smallest };

    private void Sort(SortingButton pressed)
    {
        foreach (var other in sortingButtons)
            if (other != pressed) other.ResetToNormal();
        Sorting.Tell(this, handler => handler(pressed));
    }
}

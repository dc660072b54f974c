using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Heads, some of which sort, and below them rows of any number; only those that can be seen exist.</summary>
public class Table<T> : Column
{
    private const float HeadHeight = 44;

    private readonly SortingButton[] sortingButtons;

    /// <param name="createRow">Makes a row; its <see cref="TableRow{T}.Cells"/> stand below the heads.</param>
    public Table(IReadOnlyList<TableColumn> columns, Func<TableRow<T>> createRow, float rowHeight = 72)
    {
        Grow = 1;
        var heads = new Panel { Fill = Surface.Head, Height = HeadHeight, Flow = new RowFlow { Padding = TableRow<T>.Padding } };
        foreach (var column in columns) heads.Add(column.Cell(HeadOf(column), HeadHeight));
        Add(heads);
        Add(List = new ListView<T> { Grow = 1, RowHeight = rowHeight, CreateRow = () => createRow().In(this, columns, rowHeight) });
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
        get => List.Items;
        set
        {
            List.Items = value;
            ShowListOrNote();
        }
    }

    public ListView<T> List { get; }

    /// <summary>Stands in the place of the rows while there are none.</summary>
    public EmptyNote? WhenEmpty
    {
        get;
        init
        {
            field = value;
            if (value is not null) Add(value);
            ShowListOrNote();
        }
    }

    /// <summary>Told which item was pressed. Without it rows can't be pressed.</summary>
    public Action<T>? RowClicked
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Told which head was pressed; it knows the column and the direction.</summary>
    public Handlers<Action<SortingButton>> Sorting { get; } = [];

    /// <summary>Marks rows, as that of the player's own club.</summary>
    public Func<T, bool>? IsMarked
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public void Refresh() => List.Refresh();

    private static Element HeadOf(TableColumn column) => column.SortBy is { } type
        ? new SortingButton(column.Title, type, column.Align) { Height = HeadHeight, isDefaultAsDescending = column.LargestFirst }
        : new Label { Text = column.Title, Style = Lettering.Small, SmallestSize = Lettering.Smallest };

    private void ShowListOrNote()
    {
        List.Active = Items.Count > 0 || WhenEmpty is null;
        if (WhenEmpty is { } note) note.Active = !List.Active;
    }

    private void Sort(SortingButton pressed)
    {
        foreach (var other in sortingButtons)
            if (other != pressed) other.ResetToNormal();
        Sorting.Tell(this, handler => handler(pressed));
    }
}

using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Hints;
using Quendrix.Model.Players;

namespace Quendrix.Game.Ui.Style;

/// <summary>Heads, some of which sort, and below them rows of any number; only those that can be seen exist.</summary>
public class Table<T> : Column, IEachFrame
{
    public const float HeadHeight = 44;

    /// <summary>A column that takes what the others leave has to get so much.</summary>
    private const float LeastRest = 240;

    private readonly Panel heads = new() { Fill = Surface.Head, Height = HeadHeight, Flow = new RowFlow { Padding = TableRow<T>.Padding } };
    private SortingButton[] sortingButtons = [];
    private (SortButtonType By, bool IsDescending)? chosenOrder;
    private SortingButton? pressedHead;
    private float shownWidth;

    public Table(params IReadOnlyList<TableColumn<T>> columns)
    {
        Grow = 1;
        Add(heads);
        Add(List = new ListView<T> { Grow = 1, RowHeight = 72, CreateRow = () => new TableRow<T>(this) });
        Columns = columns;
    }

    /// <summary>Others can take their place while the table is shown. Items and order stay.</summary>
    public IReadOnlyList<TableColumn<T>> Columns
    {
        get;
        set
        {
            field = value;
            ShowColumns();
        }
    }

    /// <summary>Those that there is room for.</summary>
    internal IReadOnlyList<TableColumn<T>> ShownColumns { get; private set; } = [];

    /// <summary>Shown in the chosen order, else in this one.</summary>
    public IReadOnlyList<T> Items
    {
        get;
        set
        {
            field = value;
            ShowItems();
        }
    } = [];

    public ListView<T> List { get; }

    public float RowHeight
    {
        get => List.RowHeight;
        init => List.RowHeight = value;
    }

    /// <summary>It is as high as its rows, up to so many; without any, as its note. Otherwise it takes the room that there is.</summary>
    public int? MostRows
    {
        get;
        init
        {
            field = value;
            Grow = List.Grow = 0;
        }
    }

    /// <summary>Sorts items by a column, the other way round if so told. Without it heads change nothing.</summary>
    public Action<List<T>, SortButtonType, bool>? Sorter { get; set; }

    /// <summary>Null: as the items came.</summary>
    public SortButtonType? SortedBy => chosenOrder?.By;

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

    /// <summary>Where not all rows can be pressed, the others are pale.</summary>
    public Func<T, bool>? CanPress
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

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

    /// <summary>Rows that are out of question for what the table is there for. They can still be pressed.</summary>
    public Func<T, bool>? IsShaded
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Whether there is a gap between an item and the one before it.</summary>
    public Func<T, T, bool>? AreApart
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>What the <see cref="Carrying.CarryArea"/> around the table knows an item by. With it rows can be carried.</summary>
    public Func<T, object?>? SpotOf
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Shows the items anew, after something in them changed. They keep their places.</summary>
    public void Refresh() => List.Refresh();

    /// <summary>As if the player had chosen it, but only he gets to see an arrow in the head.</summary>
    public void SortBy(SortButtonType column, bool isDescending = false)
    {
        pressedHead?.ResetToNormal();
        (chosenOrder, pressedHead) = ((column, isDescending), null);
        ShowItems();
    }

    public void EachFrame(float seconds)
    {
        if (shownWidth != ActualSize.X) ShowColumns();
    }

    /// <summary>How many columns have to be left out.</summary>
    private int CountSpared()
    {
        var room = ActualSize.X - TableRow<T>.Padding.Width - Columns.Sum(static column => column.Width > 0 ? column.Width : LeastRest);
        var spare = Columns.Where(static column => column.IsSpare).Select(static column => column.Width).Reverse().ToArray();
        var count = 0;
        for (; room < 0 && count < spare.Length; count++) room += spare[count];
        return count;
    }

    private void ShowColumns()
    {
        shownWidth = ActualSize.X;
        ShownColumns = Widen([.. Columns.Except(Columns.Where(static column => column.IsSpare).TakeLast(CountSpared()))]);
        ShowHeads();
        List.MakeRowsAnew();
    }

    /// <summary>What stands behind the first name shares the room that names don't need, so that figures stay near them.</summary>
    private TableColumn<T>[] Widen(TableColumn<T>[] columns)
    {
        var first = Array.FindIndex(columns, static column => column.Width == 0) + 1;
        var taken = columns[first..].Sum(static column => column.Width);
        var spare = shownWidth - TableRow<T>.Padding.Width - columns.Sum(static column => column.Width > 0 ? column.Width : column.MostWidth);
        if (spare <= 0 || first == 0) return columns;
        return [.. columns.Select((column, index) => index < first ? column : column with { Width = column.Width * (1 + spare / taken) })];
    }

    private void ShowHeads()
    {
        heads.DestroyChildren();
        foreach (var column in ShownColumns) heads.Add(column.RoomFor(new Explained(column.Hint, HeadOf(column)), HeadHeight));
        sortingButtons = [.. heads.All<SortingButton>()];
        foreach (var button in sortingButtons) button.OnSorting.Add(Sort);
        if (pressedHead is not null) ShowArrow();
    }

    private static Element HeadOf(TableColumn<T> column) => column.SortBy is { } type
        ? new SortingButton(column.Title, type, column.Align) { Height = HeadHeight, isDefaultAsDescending = column.IsDescendingFirst }
        : new Label { Text = column.Title, Style = Lettering.Small, SmallestSize = Lettering.Smallest };

    /// <summary>The column that sorts can stand among the new ones too.</summary>
    private void ShowArrow()
    {
        pressedHead = Array.Find(sortingButtons, button => button.buttontype == chosenOrder?.By);
        if (chosenOrder is { IsDescending: true }) pressedHead?.SetDescending();
        else pressedHead?.SetAscending();
    }

    private void Sort(SortingButton pressed)
    {
        if (pressedHead != pressed) pressedHead?.ResetToNormal();
        (chosenOrder, pressedHead) = ((pressed.buttontype, pressed.sortType == SortType.Descending), pressed);
        ShowItems();
        List.Offset = Vector2.Zero;
    }

    private void ShowItems()
    {
        var shown = Items.ToList();
        if (chosenOrder is var (column, isDescending)) Sorter?.Invoke(shown, column, isDescending);
        List.Items = shown;
        ShowListOrNote();
    }

    private void ShowListOrNote()
    {
        List.Active = Items.Count > 0 || WhenEmpty is null;
        if (WhenEmpty is { } note) note.Active = !List.Active;
        if (MostRows is { } most) List.Height = Math.Clamp(Items.Count, 1, most) * RowHeight;
    }
}

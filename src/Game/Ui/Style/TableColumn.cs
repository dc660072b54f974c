using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Model.Players;

namespace Quendrix.Game.Ui.Style;

/// <summary>A column of a <see cref="Table{T}"/>: its head, and the cells that show its part of each item.</summary>
public sealed record TableColumn<T>
{
    private readonly Func<TableColumn<T>, (Element Cell, Action<T> Show)> createCell;

    /// <summary>A column of texts.</summary>
    /// <param name="width">Zero: it takes what the others leave.</param>
    public TableColumn(string title, float width, Func<T, string> text) : this(title, width, column =>
    {
        var label = new Label { Style = column.Style, SmallestSize = Lettering.Smallest };
        return (label, item => label.Text = text(item));
    })
    {
    }

    private TableColumn(string title, float width, Func<TableColumn<T>, (Element Cell, Action<T> Show)> createCell)
    {
        (Title, Width) = (title, width);
        this.createCell = createCell;
    }

    public string Title { get; init; }

    public float Width { get; init; }

    /// <summary>Of a column that takes what the others leave: it needs no more than this.</summary>
    public float MostWidth { get; init; } = 440;

    public Align Align { get; init; } = Align.Center;

    /// <summary>Of a column of texts.</summary>
    public TextStyle Style { get; init; } = Lettering.Body;

    /// <summary>What its figures or signs mean, for whoever lets the pointer rest on the head.</summary>
    public string? Hint { get; init; }

    /// <summary>The head can be pressed to sort by this.</summary>
    public SortButtonType? SortBy { get; init; }

    /// <summary>Where a table is too narrow for all columns, those of this kind are left out, the last first.</summary>
    public bool IsSpare { get; init; }

    /// <summary>The first press sorts the other way round.</summary>
    public bool IsDescendingFirst { get; init; }

    /// <summary>A column of anything else.</summary>
    /// <param name="create">Makes a cell, which then shows one item after another.</param>
    public static TableColumn<T> Of<TCell>(string title, float width, Func<TCell> create, Action<TCell, T> show) where TCell : Element =>
        new(title, width, _ =>
        {
            var cell = create();
            return (cell, item => show(cell, item));
        });

    /// <summary>The column's room in a row, and what shows an item there.</summary>
    internal (Element Room, Action<T> Show) CreateCell(float height)
    {
        var (cell, show) = createCell(this);
        return (RoomFor(cell, height), show);
    }

    internal Element RoomFor(Element content, float height)
    {
        var room = new Row(align: Align) { Height = height, Children = [content] };
        if (Width > 0) room.Width = Width;
        else (room.Width, room.Grow) = (0, 1);
        return room;
    }
}

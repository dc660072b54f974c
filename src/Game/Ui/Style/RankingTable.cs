using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Style;

/// <summary>
/// Holds a table in which one row is marked, as that of the manager's own club. Where it is scrolled out of sight, it stands once more at
/// the edge.
/// </summary>
public sealed class RankingTable<T> : Element, IEachFrame
{
    private readonly Table<T> table;
    private TableRow<T>? ownRow;
    private int ownPlace = -1;
    private object? columns;
    private IReadOnlyList<T> items = [];

    public RankingTable(Table<T> table)
    {
        this.table = Add(table);
        table.Place = Place.Fill;
        Grow = 1;
    }

    /// <summary>Those that are shown, once a <see cref="Filter"/> is set.</summary>
    public IReadOnlyList<T> Items
    {
        get => table.Items;
        set
        {
            items = value;
            ShowItems();
        }
    }

    /// <summary>Leaves these, and the marked one among them. Null: all.</summary>
    public Func<T, bool>? Filter
    {
        get;
        set
        {
            field = value;
            ShowItems();
        }
    }

    public void EachFrame(float seconds)
    {
        if (columns != table.ShownColumns) ShowOwnRow();
        if (ownRow is null) return;
        var (top, room) = (ownPlace * table.RowHeight - table.List.Offset.Y, table.List.ActualSize.Y);
        ownRow.Active = top < 0 || top + table.RowHeight > room;
        ownRow.Place = top < 0 ? Place.Top(table.RowHeight, y: Table<T>.HeadHeight) : Place.Bottom(table.RowHeight);
    }

    private void ShowItems()
    {
        var isMarked = table.IsMarked ?? (static _ => false);
        table.Items = Filter is { } filter ? [.. items.Where(item => isMarked(item) || filter(item))] : items;
        ownPlace = table.Items.ToList().FindIndex(item => isMarked(item));
        ShowOwnRow();
    }

    private void ShowOwnRow()
    {
        columns = table.ShownColumns;
        ownRow?.Destroy();
        ownRow = ownPlace < 0 ? null : Add(new TableRow<T>(table));
        ownRow?.Show(table.Items[ownPlace], ownPlace);
    }
}

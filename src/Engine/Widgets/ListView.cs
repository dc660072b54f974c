using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Widgets;

/// <summary>
/// A list of any length. Rows exist only where they can be seen, and are used again for other items as it scrolls.
/// </summary>
public partial class ListView<T> : ScrollView
{
    private readonly SortedList<int, Element> rows = [];
    private float[] tops = [0];

    /// <summary>Makes an element for a row.</summary>
    public required Func<IListRow<T>> CreateRow { get; init; }

    public required float RowHeight
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>Where rows differ in height.</summary>
    public Func<T, float>? HeightOf { get; init; }

    /// <summary>Room between rows.</summary>
    public float Spacing { get; init; }

    public IReadOnlyList<T> Items
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = [];

    /// <summary>Shows the items anew, after something in them or in the list changed.</summary>
    public void Refresh()
    {
        MeasureRows();
        Offset = Vector2.Clamp(Offset, Vector2.Zero, Range);
        foreach (var (index, row) in rows.ToArray())
        {
            if (index < Items.Count) ShowItem(row, index);
            else
            {
                rows.Remove(index);
                row.Destroy();
            }
        }
        FillView();
    }

    /// <summary>For rows that look different from now on, whatever they show.</summary>
    public void MakeRowsAnew()
    {
        foreach (var row in rows.Values) row.Destroy();
        rows.Clear();
        Refresh();
    }

    /// <summary>Brings an item to the top of the view, or as near to it as the list's end allows.</summary>
    public void ScrollTo(int index) => GoTo(Math.Min(tops[index], Range.Y));

    /// <summary>Scrolls at once, just as far as is needed to see all of an item.</summary>
    public void Show(int index)
    {
        var (top, bottom) = (tops[index], tops[index] + HeightAt(index));
        GoTo(Math.Clamp(Offset.Y, Math.Clamp(bottom - ActualSize.Y, 0, top), top));
    }

    /// <summary>The row that shows an item now, if it is near the view.</summary>
    public Element? RowOf(int index) => rows.GetValueOrDefault(index);

    public override void EachFrame(float seconds)
    {
        base.EachFrame(seconds);
        FillView();
    }

    protected override void OnShown()
    {
        base.OnShown();
        Refresh();
    }

    protected override void OnScrolled()
    {
        base.OnScrolled();
        FillView();
    }

    private void GoTo(float offset)
    {
        Offset = Offset with { Y = offset };
        // The rows are there at once, also when the list was just laid out and needn't move.
        FillView();
    }

    private void MeasureRows()
    {
        tops = new float[Items.Count + 1];
        for (var i = 0; i < Items.Count; i++) tops[i + 1] = tops[i] + HeightAt(i) + Spacing;
        Content.Height = Math.Max(0, tops[^1] - Spacing);
    }

    private float HeightAt(int index) => HeightOf?.Invoke(Items[index]) ?? RowHeight;

    private void FillView()
    {
        if (!IsShown) return;
        var (first, last) = InView();
        for (var index = first; index <= last; index++)
        {
            if (rows.ContainsKey(index)) continue;
            var row = TakeUnseen(first, last) ?? Content.Add((Element)CreateRow());
            rows[index] = row;
            row.Index = rows.IndexOfKey(index);
            ShowItem(row, index);
        }
    }

    /// <summary>The first and the last item that can be seen, and one more on each side for what moves before the next frame.</summary>
    private (int First, int Last) InView()
    {
        var top = Offset.Y;
        return (Math.Max(0, RowAt(top) - 1), Math.Min(Items.Count - 1, RowAt(top + ActualSize.Y) + 1));
    }

    private int RowAt(float y)
    {
        var index = Array.BinarySearch(tops, y);
        return index >= 0 ? index : ~index - 1;
    }

    private Element? TakeUnseen(int first, int last)
    {
        foreach (var (index, row) in rows)
        {
            if (index >= first && index <= last || IsInUse(row)) continue;
            rows.Remove(index);
            return row;
        }
        return null;
    }

    /// <summary>What the player holds or has reached by keys stays the row of its item.</summary>
    private bool IsInUse(Element row) => Stage!.Pointer.Holds(row) || HasFocus(row);

    private bool HasFocus(Element row) => Stage!.Keyboard.Focused?.IsBelow(row) == true;

    private void ShowItem(Element row, int index)
    {
        row.Place = Place.Top(HeightAt(index), 0, tops[index]);
        ((IListRow<T>)row).Show(Items[index], index);
    }
}

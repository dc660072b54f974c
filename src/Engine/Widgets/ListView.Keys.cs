using Quendrix.Engine.Input;

namespace Quendrix.Engine.Widgets;

public partial class ListView<T>
{
    /// <summary>Goes from row to row, past those that can't be pressed. A list in which none can is only scrolled.</summary>
    public override bool KeyPressed(KeyPress press)
    {
        var (row, last, page) = (FocusedRow(), Items.Count - 1, Math.Max(1, (int)(ActualSize.Y / RowHeight)));
        var hasMoved = press.Key switch
        {
            Key.Up => FocusFrom(row - 1, -1),
            Key.Down => FocusFrom(row + 1, 1),
            Key.PageUp => FocusFrom(Math.Max(0, row - page), 1),
            Key.PageDown => FocusFrom(Math.Min(last, row + page), -1),
            Key.Home => FocusFrom(0, 1),
            Key.End => FocusFrom(last, -1),
            _ => false,
        };
        return hasMoved || base.KeyPressed(press);
    }

    /// <summary>Where nothing has the focus, the one above the view.</summary>
    private int FocusedRow()
    {
        foreach (var (index, row) in rows)
            if (HasFocus(row)) return index;
        return RowAt(Offset.Y) - 1;
    }

    /// <summary>Gives the focus to the first row that takes it.</summary>
    private bool FocusFrom(int index, int step)
    {
        if (!rows.Values.Any(KeyboardInput.CanReach)) return false;
        for (; index >= 0 && index < Items.Count; index += step)
        {
            Show(index);
            if (RowOf(index) is not { } row || !KeyboardInput.CanReach(row)) continue;
            var isAnother = !HasFocus(row);
            Stage!.Keyboard.FocusByKeys(row);
            return isAnother;
        }
        return false;
    }
}

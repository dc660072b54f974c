using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Text;

internal sealed partial class EditView
{
    public Rect CaretRect
    {
        get
        {
            var caret = Caret;
            caret.Offset(LocalRect.X - scroll.X, -scroll.Y);
            return Rect.Around(Vector2.Transform(new Vector2(caret.Left, LocalRect.YMax - caret.Top), LocalToWorld),
                Vector2.Transform(new Vector2(caret.Right, LocalRect.YMax - caret.Bottom), LocalToWorld));
        }
    }

    /// <param name="before">Asks for the character there, not for the nearest place between two.</param>
    public int PlaceAt(Vector2 world, bool before = false)
    {
        var local = ToLocal(world) ?? Vector2.Zero;
        return Layout.IndexAt(new Vector2(local.X - LocalRect.X, LocalRect.YMax - local.Y) + scroll, before);
    }

    /// <summary>The start or the end of the caret's line.</summary>
    public int EndOfLine(int direction) =>
        Layout.IndexAt(new Vector2(direction * float.PositiveInfinity, Layout.CaretAt(Shown.Caret).MidY));

    /// <summary>Above or below the caret; beyond the first and the last line, the end of the text on that side.</summary>
    public int PlaceBeside(int direction)
    {
        var caret = Layout.CaretAt(Shown.Caret);
        var y = caret.MidY + direction * caret.Height;
        return y < 0 ? 0 : y > Layout.Size.Y ? Shown.Text.Length : Layout.IndexAt(new Vector2(caret.Left, y));
    }

    /// <summary>Scrolls as little as brings the caret into view.</summary>
    public void FollowCaret()
    {
        var (caret, size) = (Caret, ActualSize);
        var least = new Vector2(caret.Right, caret.Bottom) - size;
        ScrollTo(Vector2.Max(least, Vector2.Min(scroll, new Vector2(caret.Left, caret.Top))));
    }

    /// <summary>Shows the beginning of the text and no caret.</summary>
    public void Rest()
    {
        ShowsCaret = false;
        scroll = Vector2.Zero;
    }

    /// <returns>False when it can't go further.</returns>
    public bool ScrollBy(float lines)
    {
        var last = scroll;
        ScrollTo(scroll + new Vector2(0, lines * Layout.CaretAt(0).Height));
        return scroll != last;
    }

    private void ScrollTo(Vector2 wanted)
    {
        var text = Vector2.Max(Layout.Size, new Vector2(Caret.Right, 0));
        scroll = Vector2.Max(Vector2.Zero, Vector2.Min(wanted, text - ActualSize));
        Redraw();
    }
}

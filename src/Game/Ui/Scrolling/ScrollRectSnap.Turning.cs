using Quendrix.Engine.Input;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Scrolling;

/// <summary>What the player does to turn pages.</summary>
partial class ScrollRectSnap
{
    /// <summary>Strokes of the wheel that follow each other more quickly are one: on a touch pad each is many.</summary>
    private const double WheelPause = 0.2;

    private Swipe swipe;
    private (double Time, int Page, float Notches) wheel;

    public override void DragStarted(PointerEvent pointer)
    {
        base.DragStarted(pointer);
        glidesFrom = null;
        swipe = new Swipe(Along(Offset));
    }

    public override void DragEnded(PointerEvent pointer)
    {
        base.DragEnded(pointer);
        var direction = swipe.DirectionAt(Along(Offset));
        if (direction != 0 && Math.Abs(Along(Offset) - swipe.Start) < Length)
        {
            SoundManager.Instance.Play("swipe");
            LerpToPage(CurrentPage + direction);
        }
        else if (!isSnapEnd) LerpToPage(NearestPage);
    }

    /// <summary>One stroke turns one page, or as many values as it has notches.</summary>
    public override bool Wheeled(PointerEvent pointer)
    {
        if (IsLocked) return false;
        var now = Stage!.GameSeconds;
        if (now - wheel.Time > WheelPause) wheel = (now, CurrentPage, 0);
        wheel = (now, wheel.Page, wheel.Notches + Notches(pointer));
        var steps = PageLength > 0 ? (int)MathF.Round(wheel.Notches) : Math.Sign(wheel.Notches);
        var page = Math.Clamp(wheel.Page + steps, 0, Math.Max(0, PageCount - 1));
        if (page != CurrentPage) LerpToPage(page);
        return page != wheel.Page;
    }

    /// <summary>Whoever moves by keys among the things on a page doesn't mean to turn it.</summary>
    public override bool KeyPressed(KeyPress press)
    {
        if (PageLength == 0 && Stage!.Keyboard is { ShowsFocus: true, Focused: { IsShown: true } focused } && focused != this) return false;
        var (back, on) = IsVertical ? (Key.Up, Key.Down) : (Key.Left, Key.Right);
        var page = CurrentPage + (press.Key == on ? 1 : press.Key == back ? -1 : 0);
        if (IsLocked || page == CurrentPage || page < 0 || page >= PageCount) return false;
        LerpToPage(page);
        return true;
    }

    /// <summary>
    /// A mouse has one wheel. It turns pages that lie side by side too, but not over a card with a list, be it over its head or when the
    /// list has come to its end.
    /// </summary>
    private float Notches(PointerEvent pointer) =>
        IsVertical || pointer.Wheel.X == 0 && pointer.Target?.Nearest<ScrollView>() == this && !IsOverCardWithList(pointer.Target)
            ? -pointer.Wheel.Y : pointer.Wheel.X;

    private bool IsOverCardWithList(Node target) =>
        target.Nearest<Card>() is { } card && card.Nearest<ScrollView>() == this && card.First<ScrollView>(includeHidden: false) is not null;
}

using System.Numerics;
using Quendrix.Engine.Input;

namespace Quendrix.Engine.Widgets;

public partial class ScrollView
{
    private const float NotchLength = 120;
    private const float LongestStep = 1 / 60f;

    /// <summary>Each second, contents that glide keep e to the power of minus this of their speed.</summary>
    private const float Friction = 2;

    /// <summary>So fast it still is where it arrives, in UI units a second.</summary>
    private const float SlowestWay = 300;

    /// <summary>Pulls contents back to their end, without a swing.</summary>
    private const float Spring = 300;

    private bool isDragged;
    private Vector2 pointerAtStart;
    private Vector2 offsetAtStart;

    /// <summary>What is left of a way that the wheel or the keys asked for.</summary>
    private Vector2 way;

    private (Vector2 Offset, Vector2 Range) last;

    /// <summary>It was sent somewhere and isn't there yet.</summary>
    protected bool IsOnItsWay => way != Vector2.Zero;

    /// <summary>The contents' speed in UI units a second: x to the right, y up. Setting it sends them gliding.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>How far the player can scroll.</summary>
    private Vector2 Reach => IsLocked ? Vector2.Zero : Range * new Vector2(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    /// <summary>Only one that it can follow.</summary>
    public virtual bool TakesDrag(Vector2 movement) => Math.Abs(movement.X) > Math.Abs(movement.Y) ? Reach.X > 0 : Reach.Y > 0;

    public virtual void DragPossible(PointerEvent pointer)
    {
        if (!IsLocked) StopMoving();
    }

    public virtual void DragStarted(PointerEvent pointer) =>
        (isDragged, pointerAtStart, offsetAtStart) = (true, pointer.WorldPosition, Offset);

    public virtual void Dragged(PointerEvent pointer)
    {
        var moved = (pointer.WorldPosition - pointerAtStart) / WorldScale;
        var (reach, size) = (Reach, ActualSize);
        Offset = new Vector2(Follow(offsetAtStart.X, -moved.X, reach.X, size.X), Follow(offsetAtStart.Y, moved.Y, reach.Y, size.Y));
    }

    public virtual void DragEnded(PointerEvent pointer) => isDragged = false;

    public virtual bool Wheeled(PointerEvent pointer)
    {
        var notches = new Vector2(pointer.Wheel.X, -pointer.Wheel.Y);
        // A mouse has one wheel. It serves a strip too, unless what is around the strip scrolls up and down.
        if (!Vertical && !IsInTallView()) notches.X += notches.Y;
        return GlideBy(notches * NotchLength);
    }

    public virtual void EachFrame(float seconds)
    {
        if (isDragged) MeasureSpeed(seconds);
        else Glide(seconds);
        ScrollAtEdges(seconds);
        TellChange();
    }

    protected override void OnHidden()
    {
        isDragged = false;
        StopMoving();
        base.OnHidden();
    }

    /// <summary>Scrolls smoothly to an offset, also where the player can't.</summary>
    public void GlideTo(Vector2 offset)
    {
        Velocity = Vector2.Zero;
        way = Vector2.Clamp(offset, Vector2.Zero, Range) - Offset;
    }

    private bool IsInTallView()
    {
        for (var view = Parent?.Nearest<ScrollView>(); view is not null; view = view.Parent?.Nearest<ScrollView>())
            if (view.Vertical) return true;
        return false;
    }

    private void StopMoving() => (Velocity, way) = (Vector2.Zero, Vector2.Zero);

    /// <summary>The offset while the pointer pulls: beyond the ends it follows less and less.</summary>
    private static float Follow(float start, float moved, float reach, float size)
    {
        if (reach <= 0) return start;
        var inside = Math.Clamp(start + moved, 0, reach);
        var beyond = start + moved - inside;
        return inside + beyond / (1 + Math.Abs(beyond) * 2 / size);
    }

    /// <summary>Scrolls smoothly, no further than to the ends.</summary>
    /// <returns>False when it already is where it would go.</returns>
    private bool GlideBy(Vector2 distance)
    {
        var target = Offset + way;
        var allowed = Vector2.Clamp(target + distance, Vector2.Zero, Reach) - target;
        allowed *= new Vector2(distance.X == 0 ? 0 : 1, distance.Y == 0 ? 0 : 1);
        if (allowed.Length() < 0.5f) return false;
        Velocity = Vector2.Zero;
        way += allowed;
        return true;
    }

    private void MeasureSpeed(float seconds)
    {
        if (seconds <= 0) return;
        var moved = Offset - last.Offset;
        Velocity = Vector2.Lerp(Velocity, new Vector2(-moved.X, moved.Y) / seconds, 1 - MathF.Exp(-25 * seconds));
    }

    private void Glide(float seconds)
    {
        if (Range != last.Range) StayInside();
        if (way != Vector2.Zero) GoOn(seconds);
        else for (; seconds > 0; seconds -= LongestStep) Roll(Math.Min(seconds, LongestStep));
    }

    /// <summary>Contents that became shorter don't leave an empty view behind, nor go where there is nothing any more.</summary>
    private void StayInside()
    {
        var inside = Vector2.Clamp(Offset, Vector2.Zero, Range);
        way = Vector2.Clamp(Offset + way, Vector2.Zero, Range) - inside;
        Offset = inside;
    }

    private void GoOn(float seconds)
    {
        var share = 1 - MathF.Exp(-14 * seconds) + SlowestWay * seconds / way.Length();
        var step = way * Math.Min(1, share);
        way -= step;
        Offset += step;
    }

    private void Roll(float seconds)
    {
        var (offset, range) = (Offset, Range);
        var (x, speedX) = Roll(offset.X, range.X, -Velocity.X, seconds);
        var (y, speedY) = Roll(offset.Y, range.Y, Velocity.Y, seconds);
        Velocity = new Vector2(-speedX, speedY);
        Offset = new Vector2(x, y);
    }

    private static (float Offset, float Speed) Roll(float offset, float range, float speed, float seconds)
    {
        var end = Math.Clamp(offset, 0, range);
        var beyond = offset - end;
        if (beyond == 0) speed *= MathF.Exp(-Friction * seconds);
        else speed -= (Spring * beyond + 2 * MathF.Sqrt(Spring) * speed) * seconds;
        if (Math.Abs(speed) < 8 && Math.Abs(beyond) < 0.5f) return (end, 0);
        return (offset + speed * seconds, speed);
    }

    private void TellChange()
    {
        var now = (Offset, Range);
        if (now == last) return;
        last = now;
        fades.Painted = FadesEdges && Range != Vector2.Zero;
        horizontalBar.Fit(ShowsBars && Horizontal && Range.X > 0);
        verticalBar.Fit(ShowsBars && Vertical && Range.Y > 0);
        var position = new Vector2(HorizontalPosition, VerticalPosition);
        Scrolled.Tell(this, handler => handler(position));
    }
}

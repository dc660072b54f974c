using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Game.Ground.Scene.Buildings;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>The hand turns the ground, the wheel or two fingers bring it nearer, a click or Enter chooses a building.</summary>
public sealed partial class MainGround3D : IPressHandler, IDragHandler, IWheelHandler, IKeyHandler, IFocusable
{
    private const float UnitsPerNotch = 12;
    private const float DegreesPerKey = 10;

    // In metres over the floor, where buildings are looked for under the pointer.
    private const int HighestPointed = 32;
    private const int HeightStep = 2;

    private static readonly FacilityType[] InStadium = [FacilityType.Stadium, FacilityType.Field, FacilityType.Broadcasting];

    private readonly TouchGesture gesture = new();
    private bool isHeld;

    /// <summary>What a click or Enter would choose now.</summary>
    private FacilityType marked;

    /// <summary>Those that can be chosen from here; none while one is in front.</summary>
    private IEnumerable<FacilityType> Choices => Focus switch
    {
        FacilityType.None => Site.All.Select(static site => site.Facility),
        FacilityType.Stadium => InStadium,
        _ => [],
    };

    void IPressHandler.Pressed(PointerEvent pointer) => isHeld = true;

    void IPressHandler.Released(PointerEvent pointer)
    {
    }

    bool IWheelHandler.Wheeled(PointerEvent pointer)
    {
        gesture.ChangeDistance(pointer.Wheel.Y * UnitsPerNotch);
        return true;
    }

    /// <summary>Arrows go from building to building. With Shift, or where there is nothing to choose, they turn and bring nearer.</summary>
    bool IKeyHandler.KeyPressed(KeyPress press)
    {
        if (press.Key == Key.Enter && marked != FacilityType.None)
        {
            Choose(marked);
            return true;
        }
        var direction = ArrowKeys.DirectionOf(press.Key);
        if (direction == Vector2.Zero) return false;
        if (!press.Shift && Choices.Any()) return MarkNext(direction);
        Turn(direction.X * DegreesPerKey);
        Zoom(direction.Y * UnitsPerNotch);
        return true;
    }

    void IFocusable.FocusChanged(bool focused)
    {
        if (!focused) Mark(FacilityType.None);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        if (marked == FacilityType.None || Floor is null) return;
        using var outline = Outline(marked);
        using var pen = new SKPaint { Color = 0x24FFFFFF, IsAntialias = true, StrokeWidth = 5, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(outline, pen);
        (pen.Color, pen.IsStroke) = (Surface.Green, true);
        canvas.DrawPath(outline, pen);
    }

    private void FollowGestures()
    {
        Add(gesture);
        gesture.OnTap.Add(() =>
        {
            if (FacilityAt(Stage!.Pointer.Position) is var facility and not FacilityType.None) Choose(facility);
        });
        gesture.OnDrag.Add(TurnBy);
        gesture.OnPinch.Add(Zoom);
        gesture.OnSpread.Add(Zoom);
    }

    /// <summary>Only a press that began here counts, and not one on a button above.</summary>
    private void FollowPointer(float seconds)
    {
        var pointer = Stage!.Pointer;
        if (isHeld) gesture.UpdateTouch(pointer.Touches, seconds);
        else if (!Stage.Keyboard.ShowsFocus) Mark(pointer.Target == this ? FacilityAt(pointer.Position) : FacilityType.None);
        // A quick click comes and goes within a frame, and its end is told in the next one.
        if (pointer is { IsDown: false, WentDown: false }) isHeld = false;
    }

    private void Choose(FacilityType facility)
    {
        if (!IsBlocked) Tapped.Tell(this, handler => handler(facility));
    }

    private void Mark(FacilityType facility)
    {
        if (marked == facility) return;
        marked = facility;
        Redraw();
    }

    private bool MarkNext(Vector2 direction)
    {
        var start = marked == FacilityType.None ? OnScreen(Vector3.Zero) : StandOf(marked);
        var next = ArrowKeys.From(Choices, StandOf, start, direction).FirstOrDefault();
        if (next == FacilityType.None) return false;
        Mark(next);
        return true;

        Vector2 StandOf(FacilityType facility) =>
            OnScreen(Focus == FacilityType.None ? new Vector3(Site.Of(facility).Middle.X, 0, Site.Of(facility).Middle.Y) : AnchorInSpace(facility));

        Vector2 OnScreen(Vector3 place)
        {
            var point = View.Project(place);
            return new Vector2(point.X, -point.Y);
        }
    }

    /// <summary>The ground goes round its middle with the hand.</summary>
    private void TurnBy(Touch touch)
    {
        // One building of the stadium is shown from one side only.
        if (Focus is FacilityType.Field or FacilityType.Broadcasting) return;
        var middle = View.Project(Target);
        var (now, before) = (FromCorner(touch.Position), FromCorner(touch.Position - touch.Delta));
        var (a, b) = (before - new Vector2(middle.X, middle.Y), now - new Vector2(middle.X, middle.Y));
        Turn((a.Y * b.X - a.X * b.Y) / ActualSize.Y);
    }

    /// <summary>In UI units from this view's upper left corner.</summary>
    private Vector2 FromCorner(Vector2 screen)
    {
        var (place, rect) = (ToLocal(Stage!.Pointer.ToWorld(screen)) ?? default, LocalRect);
        return new Vector2(place.X - rect.X, rect.YMax - place.Y);
    }

    /// <summary>What the eye meets first on its way down to the floor.</summary>
    private FacilityType FacilityAt(Vector2 screen)
    {
        var direction = View.Towards(FromCorner(screen));
        if (direction.Y >= 0) return FacilityType.None;
        for (var height = HighestPointed; height >= 0; height -= HeightStep)
        {
            var place = View.Eye + direction * ((height - View.Eye.Y) / direction.Y);
            if (Choices.Reverse().FirstOrDefault(facility => Covers(facility, place)) is var found and not FacilityType.None) return found;
        }
        return FacilityType.None;
    }

    private bool Covers(FacilityType facility, Vector3 place) => facility switch
    {
        FacilityType.Stadium => CricketGround.Covers(LevelOf(facility), place),
        FacilityType.Field => place.Y == 0 && CricketGround.IsWithin(place, 0),
        FacilityType.Broadcasting => Vector3.Distance(place, AnchorInSpace(facility)) < 11,
        _ => place.Y <= 4 + 2 * LevelOf(facility) && Site.Of(facility).Covers(new Vector2(place.X, place.Z)),
    };

    private int LevelOf(FacilityType facility) => looks?.FirstOrDefault(look => look.Facility == facility)?.Level ?? 0;

    private SKPath Outline(FacilityType facility)
    {
        using var path = new SKPathBuilder();
        var corners = Site.Outer(facility) == FacilityType.Stadium ? CricketGround.Outline(facility) : Site.Of(facility).Outline;
        foreach (var (i, corner) in corners.Index())
        {
            var point = View.Project(new Vector3(corner.X, 0, corner.Y));
            if (i == 0) path.MoveTo(point.X, point.Y);
            else path.LineTo(point.X, point.Y);
        }
        path.Close();
        return path.Detach();
    }
}

using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Scene;

public sealed partial class GroundView : IPressHandler, IDragHandler, IWheelHandler, IKeyHandler, IFocusable
{
    private const float FieldOfView = 24;

    /// <summary>From the whole ground, and from a building.</summary>
    private const float HomeDistance = 840;
    private const float BuildingDistance = 330;

    /// <summary>What the whole ground needs to be seen from there, in UI units.</summary>
    private static readonly Vector2 HomeRoom = new(1348, 900);

    private const float FlightSeconds = 1;
    private const float ZoomPerPixel = 0.005f;
    private const float PixelsPerNotch = 12;
    private const float DegreesPerKey = 15;

    private readonly TouchGesture gesture = new();
    private bool isHeld;
    private float zoom;

    /// <summary>How far the camera went round, in degrees.</summary>
    private float currentAngel;
    private Pose pose;
    private Pose shownPose;
    private bool isFlying;

    /// <summary>None: the whole ground.</summary>
    public FacilityType Focus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            (zoom, currentAngel) = (0, 0);
            Fly();
        }
    }

    /// <summary>What cards cover of the view; the ground keeps clear of it.</summary>
    public Insets Covered
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Fly();
        }
    }

    bool IFocusable.CanTakeFocus => true;

    protected override Camera Camera => CurrentPose.Camera;

    protected override Vector2 Center => CurrentPose.Center;

    private Pose CurrentPose => isFlying ? pose : Goal;

    private Pose Goal => new(CameraControlHelper.ZoomAndRotate(Reference, Target, zoom, currentAngel), FreeCenter);

    private Vector2 Free => ActualSize - new Vector2(Covered.Width, Covered.Height);

    private Vector2 FreeCenter => new Vector2(Covered.Left, Covered.Top) + Free / 2;

    private Vector3 Target => Focus == FacilityType.None ? Vector3.Zero : new Vector3(Site.Of(Focus).Middle.X, 4, Site.Of(Focus).Middle.Y);

    /// <summary>The camera before anybody turned it.</summary>
    private Camera Reference
    {
        get
        {
            var room = Free / ActualSize.Y * 1080;
            var narrow = Math.Max(1, Math.Max(HomeRoom.X / Math.Max(1, room.X), HomeRoom.Y / Math.Max(1, room.Y)));
            var distance = Focus == FacilityType.None ? HomeDistance * narrow : BuildingDistance;
            var (down, turned) = (float.DegreesToRadians(38), float.DegreesToRadians(12));
            var back = new Vector3(MathF.Sin(turned) * MathF.Cos(down), MathF.Sin(down), -MathF.Cos(turned) * MathF.Cos(down));
            return new Camera(Target + back * distance, Target, FieldOfView);
        }
    }

    void IPressHandler.Pressed(PointerEvent pointer) => isHeld = true;

    void IPressHandler.Released(PointerEvent pointer)
    {
    }

    bool IWheelHandler.Wheeled(PointerEvent pointer)
    {
        gesture.ChangeDistance(pointer.Wheel.Y * PixelsPerNotch);
        return true;
    }

    bool IKeyHandler.KeyPressed(KeyPress press)
    {
        var direction = ArrowKeys.DirectionOf(press.Key);
        if (direction == Vector2.Zero) return false;
        Turn(direction.X * DegreesPerKey);
        Zoom(direction.Y * PixelsPerNotch);
        return true;
    }

    void IFocusable.FocusChanged(bool focused)
    {
    }

    private void FollowGestures()
    {
        Add(gesture);
        gesture.OnTap.Add(Tap);
        gesture.OnDrag.Add(TurnBy);
        gesture.OnPinch.Add(Zoom);
        gesture.OnSpread.Add(Zoom);
    }

    private void Follow(float seconds)
    {
        var touches = Stage!.Pointer.Touches;
        if (isHeld) gesture.UpdateTouch(touches, seconds);
        if (!Stage.Pointer.IsDown) isHeld = false;
        if (!isFlying) shownPose = Goal;
    }

    private void Tap()
    {
        var (from, ray) = RayAt(Stage!.Pointer.Position);
        var hit = Site.All.MinBy(site => BoxOf(site).DistanceAlong(from, ray) ?? float.PositiveInfinity)!;
        if (BoxOf(hit).DistanceAlong(from, ray) is not null) Tapped.Tell(this, handler => handler(hit.Facility));
    }

    private static Box BoxOf(Site site)
    {
        var size = site.Facility == FacilityType.Stadium ? new Vector2(95, 89) : new Vector2(38, 30);
        return new Box(new(site.Middle.X - size.X, 0, site.Middle.Y - size.Y), new(site.Middle.X + size.X, 14, site.Middle.Y + size.Y));
    }

    private (Vector3 From, Vector3 Direction) RayAt(Vector2 screen)
    {
        var local = ToLocal(Stage!.Pointer.ToWorld(screen)) ?? default;
        var rect = LocalRect;
        return (View.Eye, View.Towards(new Vector2(local.X - rect.X, rect.YMax - local.Y)));
    }

    /// <summary>The ground goes round its middle with the hand.</summary>
    private void TurnBy(Touch touch)
    {
        var pointer = Stage!.Pointer;
        var focus = View.Project(Target);
        var middle = new Vector2(focus.X, ActualSize.Y - focus.Y);
        var rect = LocalRect;
        var now = (ToLocal(pointer.ToWorld(touch.Position)) ?? default) - rect.Position - middle;
        var before = (ToLocal(pointer.ToWorld(touch.Position - touch.Delta)) ?? default) - rect.Position - middle;
        Turn((before.X * now.Y - before.Y * now.X) / ActualSize.Y);
    }

    internal void Turn(float degrees)
    {
        if (isFlying || degrees == 0) return;
        currentAngel += degrees;
        TellMoved();
    }

    internal void Zoom(float pixels)
    {
        if (isFlying || pixels == 0) return;
        zoom = Math.Clamp(zoom + pixels * ZoomPerPixel, -0.01f, 0.3f);
        TellMoved();
    }

    private void Fly()
    {
        if (!IsShown) return;
        var start = shownPose;
        isFlying = true;
        pose = start;
        Animate(FlightSeconds, progress =>
        {
            pose = Pose.Between(start, Goal, progress);
            TellMoved();
        }, EaseType.easeOutExpo, end: () => isFlying = false, property: nameof(Fly));
    }

    private void TellMoved()
    {
        shownPose = CurrentPose;
        Changed();
        Moved.Tell(this, static handler => handler());
    }

    private readonly record struct Pose(Camera Camera, Vector2 Center)
    {
        public static Pose Between(Pose from, Pose to, float progress) => new(
            new Camera(Vector3.Lerp(from.Camera.Position, to.Camera.Position, progress),
                Vector3.Lerp(from.Camera.LookAt, to.Camera.LookAt, progress), to.Camera.FieldOfView),
            Vector2.Lerp(from.Center, to.Center, progress));
    }
}

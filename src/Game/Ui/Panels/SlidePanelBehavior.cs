using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Ui.Panels;

/// <summary>
/// Lets its content slide in from an edge over all that it stands on, and out again: by a button, a drag, Escape, or a press beside it.
/// </summary>
/// <param name="length">Of the content, away from the edge.</param>
public partial class SlidePanelBehavior(SlidePanelBehavior.Side side, float length) : Element, IDragHandler, IKeyHandler
{
    private const float SlideSeconds = 0.25f;

    private readonly Element edge = new() { CatchesPointer = true };
    private Overlay? overlay;
    private float openness;
    private float grabbedAt;
    private Swipe swipe;

    public required Element Content { get; init; }

    /// <summary>Hangs on the content's inner edge, in sight also while that is closed, to be pulled.</summary>
    public Element? Handle { get; init; }

    /// <summary>So much of the content stays in sight when it is closed.</summary>
    public float Peek { get; init; }

    /// <summary>The content grows instead of coming further in: what it holds uses the room that it has.</summary>
    public bool IsExpanding { get; init; }

    /// <summary>A strip along the edge out of which the content can be pulled. It takes the presses there from what lies below.</summary>
    public float EdgeWidth { get; init; }

    /// <summary>While it is open, the rest is dark and can't be used.</summary>
    public bool HasOverlay { get; init; } = true;

    /// <summary>A drag over more than this share of the way opens or closes it. Less swings back.</summary>
    public float SnapThreshold { get; init; } = 0.5f;

    /// <summary>It stays as it is, whoever wants to open or close it.</summary>
    public bool IsLocked { get; set; }

    /// <summary>Open, or opening.</summary>
    public bool IsOpen { get; private set; }

    public bool IsDragging { get; private set; }

    /// <summary>Told as soon as it is decided whether it opens or closes.</summary>
    public Handlers<Action<bool>> OnStartTransition { get; } = [];

    private float Way => length - Peek;

    private bool IsHorizontal => side is Side.Left or Side.Right;

    private Vector2 Inwards => side switch
    {
        Side.Left => Vector2.UnitX,
        Side.Right => -Vector2.UnitX,
        Side.Top => -Vector2.UnitY,
        _ => Vector2.UnitY,
    };

    public void Open() => Turn(true);

    public void Close() => Turn(false);

    /// <summary>Does nothing on its way, so that a double click counts once.</summary>
    public void Toggle()
    {
        if (openness is 0 or 1) Turn(!IsOpen);
    }

    /// <summary>Only along its way; a list in it scrolls across.</summary>
    public bool TakesDrag(Vector2 movement) => !IsLocked && Math.Abs(movement.X) > Math.Abs(movement.Y) == IsHorizontal;

    public void DragStarted(PointerEvent pointer)
    {
        StopTweens(nameof(openness));
        IsDragging = true;
        swipe = new Swipe(DepthOf(pointer));
        grabbedAt = openness * Way - DepthOf(pointer);
    }

    public void Dragged(PointerEvent pointer) => ShowAt(Math.Clamp((grabbedAt + DepthOf(pointer)) / Way, 0, 1));

    public void DragEnded(PointerEvent pointer)
    {
        IsDragging = false;
        var direction = swipe.DirectionAt(DepthOf(pointer));
        Turn(direction != 0 ? direction > 0 : openness > (IsOpen ? 1 - SnapThreshold : SnapThreshold));
    }

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape || !IsOpen || !HasOverlay || IsLocked) return false;
        Close();
        return true;
    }

    protected override void OnCreated()
    {
        Place = Place.Fill;
        ClipsChildren = true;
        edge.Place = Strip(EdgeWidth);
        Content.Place = Strip(length);
        Add(edge);
        overlay = Add(new Overlay(Close));
        Add(Content);
        if (Handle is not null) Add(Handle);
        ShowAt(0);
    }

    /// <summary>A drag that the page's end cut short is forgotten.</summary>
    protected override void OnHidden()
    {
        if (IsDragging) ShowAt(IsOpen ? 1 : 0);
        IsDragging = false;
        base.OnHidden();
    }

    private void Turn(bool open)
    {
        if (IsLocked) return;
        var (from, to) = (openness, open ? 1 : 0);
        Animate(SlideSeconds * Math.Abs(to - from), progress => ShowAt(float.Lerp(from, to, progress)), EaseType.easeOutCubic,
            property: nameof(openness));
        if (IsOpen == open) return;
        IsOpen = open;
        Content.HoldsFocus = open && HasOverlay;
        OnStartTransition.Tell(this, handler => handler(open));
    }

    /// <summary>Out of sight it costs nothing.</summary>
    private void ShowAt(float openness)
    {
        this.openness = openness;
        overlay!.Active = HasOverlay && openness > 0;
        overlay.Opacity = openness;
        Content.Active = openness > 0 || Peek > 0;
        var inSight = Peek + openness * Way;
        if (IsExpanding) Content.Place = Strip(inSight);
        else Content.Position = Inwards * (inSight - length);
        Handle?.Place = Hanging(Handle, inSight);
    }

    private float DepthOf(PointerEvent pointer) => Vector2.Dot(pointer.WorldPosition, Inwards);

    private Place Strip(float depth) => side switch
    {
        Side.Left => Place.Left(depth),
        Side.Right => Place.Right(depth),
        Side.Top => Place.Top(depth),
        _ => Place.Bottom(depth),
    };

    private Place Hanging(Element handle, float depth)
    {
        var (anchor, offset) = (new Vector2(0.5f) - Inwards / 2, Inwards * depth);
        return Place.At(anchor.X, anchor.Y, handle.Width, handle.Height, offset.X, offset.Y);
    }
}

using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Input;

/// <summary>
/// Brings what the pointer does to the elements under it. The topmost element gets an event, or the nearest above it in the tree
/// that handles it. The window feeds it, or a test.
/// </summary>
public sealed class PointerInput(Stage stage)
{
    /// <summary>Two presses within this time can be one double click.</summary>
    public const double DoubleClickSeconds = 0.4;

    /// <summary>How far a press may move, in UI units, before it is a drag.</summary>
    private const float DragThreshold = 10;

    /// <summary>How far a press may move where nothing follows it, and still be a click. The second half of a double click may slip as far.</summary>
    private const float ClickThreshold = 40;

    /// <summary>How far a touch may tremble, in UI units, and still stand.</summary>
    private const float TouchThreshold = 4;

    private const double SecondsToPickUp = 0.2;

    private Vector2 delta;
    private bool touchMoves;
    private bool cameUpAtOnce;
    private Vector2 frameDelta;
    private IPressHandler? pressed;
    private IClickHandler? clickable;
    private IHoverHandler? hovered;
    private double pressedAt;

    /// <summary>What the last press was for that wasn't the second half of a double click, what lay there, and when.</summary>
    private (IClickHandler? Clickable, Element? Target, double Time) first = (null, null, double.NegativeInfinity);

    /// <summary>Those that the press could drag, the nearest first.</summary>
    private IDragHandler[] draggable = [];

    public Vector2 Position { get; private set; }

    public Vector2 PressPosition { get; private set; }

    public bool IsDown { get; private set; }

    /// <summary>The button went down since the last frame.</summary>
    public bool WentDown { get; private set; }

    /// <summary>The button came up since the last frame.</summary>
    public bool WentUp { get; private set; }

    public Vector2 WorldPosition => ToWorld(Position);

    /// <summary>The topmost element under the pointer.</summary>
    public Element? Target { get; private set; }

    /// <summary>What is being dragged.</summary>
    public IDragHandler? Dragged { get; private set; }

    /// <summary>What is under the pointer can be pressed.</summary>
    public bool IsOverClickable { get; private set; }

    /// <summary>What is under the pointer can be typed in.</summary>
    public bool IsOverText { get; private set; }

    public IReadOnlyList<Touch> Touches =>
        IsDown || WentUp || cameUpAtOnce ? [new Touch(0, Position, touchMoves ? frameDelta : Vector2.Zero, Phase)] : [];

    private TouchPhase Phase =>
        WentDown ? TouchPhase.Began
        : WentUp ? TouchPhase.Ended
        : touchMoves && frameDelta != Vector2.Zero ? TouchPhase.Moved
        : TouchPhase.Stationary;

    public Vector2 ToWorld(Vector2 screen) => (screen - stage.PixelSize / 2) / stage.PixelsPerUnit;

    public Vector2 ToScreen(Vector2 world) => world * stage.PixelsPerUnit + stage.PixelSize / 2;

    /// <summary>The topmost element that takes the pointer at a screen position.</summary>
    public Element? ElementAt(Vector2 screen) => HitTest.Topmost(Layers.Of(stage.Roots), ToWorld(screen));

    public void Move(Vector2 position)
    {
        delta = position - Position;
        frameDelta += delta;
        Position = position;
        touchMoves |= IsDown && HasMoved(TouchThreshold);
        var target = ElementAt(position);
        Hover(target);
        if (Dragged is null) Pull(target);
        Tell(Dragged, handler => handler.Dragged(Event(target)));
    }

    public void Press()
    {
        Release();
        var target = ElementAt(Position);
        clickable = target?.Nearest<IClickHandler>();
        if (!IsSecondHalf()) first = (clickable, target, stage.GameSeconds);
        // It isn't meant for what the first half has opened or uncovered there.
        else if (clickable != first.Clickable) clickable = null;
        IsDown = WentDown = true;
        touchMoves = false;
        PressPosition = Position;
        pressedAt = stage.GameSeconds;
        delta = Vector2.Zero;
        stage.Keyboard.FocusByPointer(target);
        pressed = target?.Nearest<IPressHandler>();
        draggable = [.. DraggableAround(target)];
        Tell(pressed, handler => handler.Pressed(Event(target)));
        foreach (var handler in draggable) Tell(handler, drag => drag.DragPossible(Event(target)));
    }

    public void Release()
    {
        if (!IsDown) return;
        IsDown = false;
        // A tap can come and go between two frames; who looks once a frame sees it begin first and end in the next.
        (WentUp, cameUpAtOnce) = (!WentDown, WentDown);
        var target = ElementAt(Position);
        if (Dragged is Node carried && target?.IsBelow(carried) == false)
            Tell(target.Nearest<IDropHandler>(), handler => handler.Dropped(Event(target)));
        Tell(pressed, handler => handler.Released(Event(target)));
        if (clickable is Element { AcceptsInput: true } && target?.Nearest<IClickHandler>() == clickable)
            Tell(clickable, handler => handler.Clicked(Event(target)));
        Tell(Dragged, handler => handler.DragEnded(Event(target)));
        (pressed, clickable, Dragged, draggable) = (null, null, null, []);
        Hover(ElementAt(Position));
    }

    /// <summary>The right button went down.</summary>
    public void AskForMenu()
    {
        var target = ElementAt(Position);
        Tell(target?.Nearest<IMenuHandler>(), handler => handler.MenuAsked(Event(target)));
    }

    public void Wheel(Vector2 notches)
    {
        var target = ElementAt(Position);
        for (var handler = target?.Nearest<IWheelHandler>(); handler is not null; handler = ((Node)handler).Parent?.Nearest<IWheelHandler>())
        {
            var handled = false;
            Tell(handler, wheel => handled = wheel.Wheeled(Event(target) with { Wheel = notches }));
            if (handled) return;
        }
    }

    /// <summary>The button is down on something in a node, and a click will come of it.</summary>
    public bool IsClicking(Node node) => IsDown && (clickable as Node)?.IsBelow(node) == true;

    internal void EachFrame()
    {
        // What lies under a resting pointer can change too: a page opens, a list scrolls.
        Hover(ElementAt(Position));
        if (IsDown && Dragged is null && !HasMoved(DragThreshold) && stage.GameSeconds - pressedAt >= SecondsToPickUp) PickUp(Target);
    }

    /// <summary>The button went down in a node, and what it pressed or drags there still follows it.</summary>
    internal bool Holds(Node node) =>
        IsDown && ((pressed as Node)?.IsBelow(node) == true || ((Dragged ?? draggable.FirstOrDefault()) as Node)?.IsBelow(node) == true);

    /// <summary>It is this far from where it was pressed, in UI units.</summary>
    internal bool HasMoved(float units) => Vector2.Distance(Position, PressPosition) >= units * stage.PixelsPerUnit;

    internal void EndOfFrame() => (WentDown, WentUp, cameUpAtOnce, frameDelta) = (false, cameUpAtOnce, false, Vector2.Zero);

    internal void Forget(Node node)
    {
        if (Target == node) Target = null;
        if (hovered == node) hovered = null;
        if (pressed == node) pressed = null;
        if (clickable == node) clickable = null;
        if (first.Clickable == node) first.Clickable = null;
        if (first.Target == node) first.Target = null;
        if (Dragged == node) (Dragged, draggable) = (null, []);
    }

    /// <summary>Whoever quickly presses a neighbour of what he has pressed, which is still there, means the neighbour.</summary>
    private bool IsSecondHalf() => stage.GameSeconds - first.Time < DoubleClickSeconds && !HasMoved(ClickThreshold)
        && (clickable == first.Clickable || ElementAt(PressPosition) != first.Target);

    private static void Tell<T>(T? handler, Action<T> tell) where T : class
    {
        if (handler is Node { IsShown: true, IsDestroyed: false } node) Stage.Guard(() => tell(handler), node);
    }

    private static IEnumerable<IDragHandler> DraggableAround(Node? node)
    {
        for (; node is not null; node = node.Parent)
            if (node is IDragHandler handler) yield return handler;
    }

    private void Hover(Element? target)
    {
        Target = target;
        IsOverClickable = target?.Nearest<IClickHandler>() is Element { AcceptsInput: true };
        IsOverText = target?.Nearest<ITextHandler>() is Element { AcceptsInput: true };
        var next = target?.Nearest<IHoverHandler>();
        if (next == hovered) return;
        var last = hovered;
        hovered = next;
        Tell(last, handler => handler.PointerExited(Event(target)));
        Tell(next, handler => handler.PointerEntered(Event(target)));
    }

    /// <summary>A movement scrolls what it can scroll. Where that is nothing, it picks up what can be carried.</summary>
    private void Pull(Element? target)
    {
        if (draggable.Length == 0 || !HasMoved(DragThreshold)) return;
        if (HasMoved(ClickThreshold)) clickable = null;
        var movement = (Position - PressPosition) / stage.PixelsPerUnit;
        if (Array.Find(draggable, handler => (!handler.IsCarried || handler.IsGripped) && Takes(handler, movement)) is { } pulled)
            StartDrag(pulled, target);
        else PickUp(target);
    }

    private void PickUp(Element? target)
    {
        if (Array.Find(draggable, static handler => handler.IsCarried && Takes(handler, Vector2.Zero)) is { } carried)
            StartDrag(carried, target);
    }

    private static bool Takes(IDragHandler handler, Vector2 movement)
    {
        var takes = false;
        Tell(handler, drag => takes = drag.TakesDrag(movement));
        return takes;
    }

    /// <summary>
    /// What was dragged isn't clicked. A drag by another element than the pressed one, as when a list scrolls under a button,
    /// takes the press away too.
    /// </summary>
    private void StartDrag(IDragHandler handler, Element? target)
    {
        Dragged = handler;
        clickable = null;
        if (!ReferenceEquals(pressed, handler))
        {
            Tell(pressed, press => press.Released(Event(target)));
            pressed = null;
        }
        Tell(handler, drag => drag.DragStarted(Event(target)));
    }

    private PointerEvent Event(Element? target) => new()
    {
        Position = Position,
        PressPosition = PressPosition,
        Delta = delta,
        WorldPosition = WorldPosition,
        WorldDelta = delta / stage.PixelsPerUnit,
        Target = target,
        Dragged = Dragged,
    };
}

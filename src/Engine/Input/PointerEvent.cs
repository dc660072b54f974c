using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Input;

/// <summary>What the pointer does. Positions are pixels from the window's lower left, unless they say otherwise.</summary>
public sealed record PointerEvent
{
    public required Vector2 Position { get; init; }

    public required Vector2 PressPosition { get; init; }

    /// <summary>Since the last event.</summary>
    public Vector2 Delta { get; init; }

    public required Vector2 WorldPosition { get; init; }

    /// <summary>How far it has moved since the last event, in UI units.</summary>
    public Vector2 WorldDelta { get; init; }

    /// <summary>The topmost element under the pointer.</summary>
    public Element? Target { get; init; }

    /// <summary>The node that is being dragged, also for those it is dragged over.</summary>
    public IDragHandler? Dragged { get; init; }

    /// <summary>Notches of the wheel; y is positive away from the player.</summary>
    public Vector2 Wheel { get; init; }
}

using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Moves something from where it is when the time has come.</summary>
public class MoveWithEaseAnimaLiveNode(FieldSprite sprite, float startTime, float duration, Vector2 targetPosition, EaseType easeType)
    : AnimLiveNodeBase(startTime, duration)
{
    private Vector2 start;

    /// <summary>Starts here instead.</summary>
    public Vector2? StartPosition { get; init; }

    protected override void Begin() => start = StartPosition ?? sprite.Position;

    protected override void Apply(float progress) =>
        sprite.Position = Vector2.Lerp(start, targetPosition, Easing.Apply(easeType, progress));
}

using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>Moves something at one speed.</summary>
public sealed class LinearMoveAnimLiveNode(FieldSprite sprite, float startTime, float duration, Vector2 targetPosition)
    : MoveWithEaseAnimaLiveNode(sprite, startTime, duration, targetPosition, EaseType.linear);

using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>A ball that somebody catches, or that leaves the field: one high arc.</summary>
public sealed class BallFlyNoBounceAnimNode(
    BallSprite ball, float startTime, float duration, Vector2 targetPosition, float maxHeight, float endHeight)
    : MoveWithEaseAnimaLiveNode(ball, startTime, duration, targetPosition, EaseType.easeOutSine)
{
    private readonly float half = duration / 2;

    protected override void Begin()
    {
        base.Begin();
        ball.Bounce(
        [
            new BallHop(ball.Height, maxHeight, half, EaseType.easeOutQuad), new BallHop(maxHeight, endHeight, half, EaseType.easeInQuad),
        ]);
    }
}

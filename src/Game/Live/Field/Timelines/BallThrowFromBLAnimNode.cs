using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>The bowler's ball: it pitches once and rises again.</summary>
public sealed class BallThrowFromBLAnimNode(BallSprite ball, float startTime, float duration, Vector2 targetPosition, Vector2 bouncePosition)
    : MoveWithEaseAnimaLiveNode(ball, startTime, duration, targetPosition, EaseType.linear)
{
    private readonly float seconds = duration;
    private readonly Vector2 target = targetPosition;

    protected override void Begin()
    {
        base.Begin();
        var firstBounceTime = seconds * BallPath.ShareUntil(bouncePosition, ball.Position, target);
        ball.Bounce(
        [
            new BallHop(ball.Height, BallSprite.BallGroundLevel, firstBounceTime, EaseType.easeInQuad),
            new BallHop(BallSprite.BallGroundLevel, BallSprite.BallHandLevel, seconds - firstBounceTime, EaseType.easeOutSine),
        ]);
    }
}

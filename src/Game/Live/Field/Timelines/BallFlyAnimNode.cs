using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>A ball that flies low, bounces on with ever smaller hops, and rolls out.</summary>
public sealed class BallFlyAnimNode(BallSprite ball, float startTime, float duration, Vector2 targetPosition, float maxHeight)
    : MoveWithEaseAnimaLiveNode(ball, startTime, duration, targetPosition, EaseType.easeOutSine)
{
    /// <summary>The share of height and time that each hop leaves to the next.</summary>
    private const float Liveliness = 0.33f;

    /// <summary>A lower hop can't be seen.</summary>
    private const float LowestHop = 0.01f;

    private readonly float seconds = duration;
    private readonly Vector2 target = targetPosition;

    /// <summary>Where it touches the ground first; without it that comes the sooner the lower it flies.</summary>
    public Vector2? BouncePosition { get; init; }

    protected override void Begin()
    {
        base.Begin();
        ball.Bounce(Hops(FirstBounceTime() / 2));
    }

    /// <summary>The path slows down as a sine does, so the time comes from its inverse.</summary>
    private float FirstBounceTime() => BouncePosition is { } bounce
        ? seconds * MathF.Asin(BallPath.ShareUntil(bounce, ball.Position, target)) * 2 / MathF.PI
        : maxHeight / 2;

    private IEnumerable<BallHop> Hops(float hopSeconds)
    {
        var (height, from) = (maxHeight, ball.Height);
        if (from < height) yield return new BallHop(from, from = height, hopSeconds, EaseType.easeOutQuad);
        for (; height > LowestHop; height *= Liveliness, hopSeconds *= Liveliness)
        {
            if (height < maxHeight) yield return new BallHop(BallSprite.BallGroundLevel, from = height, hopSeconds, EaseType.easeOutQuad);
            yield return new BallHop(from, BallSprite.BallGroundLevel, hopSeconds, EaseType.easeInQuad);
        }
    }
}

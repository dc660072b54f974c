using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>A player holds the ball, and carries it along.</summary>
public sealed class AssignParentAnimLiveNode(BallSprite ball, float startTime, float duration, PlayerSprite holder)
    : AnimLiveNodeBase(startTime, duration)
{
    /// <summary>The share of the time in which the ball comes up to his hand.</summary>
    private const float amountLerpBallDuration = 0.5f;

    private readonly float seconds = duration;

    protected override void Begin()
    {
        ball.Holder = holder;
        ball.Bounce([new BallHop(ball.Height, BallSprite.BallHandLevel, seconds * amountLerpBallDuration, EaseType.linear)]);
    }

    protected override void Apply(float progress)
    {
        if (progress >= 1) ball.Holder = null;
    }
}

using System.Numerics;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Timelines;

/// <summary>A fielder whom the ball doesn't need: he runs after it while it is near, and walks back to his place afterwards.</summary>
public sealed class PlayerAIEventNode(PlayerSprite player, FieldAreaSprite field2D, Random random)
{
    /// <summary>He runs after a ball as near as this.</summary>
    private const float closeBallDistance = 1.8f;

    /// <summary>In field units a second.</summary>
    public const float speed = 0.55f;

    private const float ShortestWayBack = 5;
    private const float LongestWayBack = 8;

    private Vector2? startPosition;
    private (Vector2 From, float Time, float Seconds)? wayBack;

    public void UpdateTime(AnimLiveManager clock)
    {
        startPosition ??= player.Position;
        if (clock.IsIn(LiveEventName.BallFly) && !clock.IsScored) RunAfterBall(clock.FrameSeconds);
        else if (clock.IsIn(LiveEventName.ThrowBack) || clock.IsScored) WalkBack(clock.CurrentTime);
    }

    private void RunAfterBall(float seconds)
    {
        var way = field2D.ball.Position - player.Position;
        var distance = way.Length();
        if (distance is 0 or > closeBallDistance) return;
        var next = player.Position + way * Math.Min(1, speed * seconds / distance);
        if (!IsOnPitch(next) && !field2D.players.Exists(other => IsInTheWay(other, next))) player.Position = next;
    }

    /// <summary>There the batsmen run.</summary>
    private static bool IsOnPitch(Vector2 place) => Math.Abs(place.X - FieldAreaSprite.PitchMiddle) < 0.9f && Math.Abs(place.Y) < 1.2f;

    private bool IsInTheWay(PlayerSprite other, Vector2 next) => other != player
        && Vector2.Distance(other.Position, next) is var distance and < 2 * PlayerSprite.Radius
        && distance < Vector2.Distance(other.Position, player.Position);

    private void WalkBack(float time)
    {
        var (from, start, seconds) = wayBack ??=
            (player.Position, time, float.Lerp(ShortestWayBack, LongestWayBack, random.NextSingle()));
        player.Position = Vector2.Lerp(from, startPosition!.Value, Easing.Apply(EaseType.easeOutQuad, (time - start) / seconds));
    }
}

/*
 * Lays out the balls hit for six or four and those caught in the air. Each scenario starts from
 * the hit that BallFlyFromBowlerToBatter returns, adds the ball's flight to ballTimeline, and sets
 * the umpire's signal and the event at the decisive moment. The time returned is when the ball has
 * finished moving, which for a six or a four is later than the decision.
 */
using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Live;
using static Quendrix.Game.Live.Field.FieldAreaSprite;
using static Quendrix.Game.Live.Field.Scenarios.FieldGeometry;
using static Quendrix.Game.Live.Field.Scenarios.Settings;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Sixes, fours and catches.</summary>
partial class ScenarioLiveManager
{
    /// <summary>
    /// Shared with FindPickUp, which divides by Looks - 1, so it must be at least 2.
    /// </summary>
    private const int Looks = 6;

    /// <summary>
    /// How far short of the rope, in field units, the fielder stays at the least.
    /// </summary>
    private const float MissedBy = 0.6f;

    private const float SixHeight = 6;

    private float BallOutOfField()
    {
        var (hit, _) = BallFlyFromBowlerToBatter();
        const float seconds = OutOfField.ballFlyFromBatterToOutOfFieldDuration;
        var size = OutOfField.ballFlyOutOfFieldMultiplierDistanceRange.Draw(random);
        // The size of 1.05 to 1.15 puts the landing beyond the rope.
        var landing = GetBoundaryPosition(OutOfField.batterHitBallToBoundaryAtDegreeRange.Draw(random), size);
        ballTimeline.Add(new BallFlyNoBounceAnimNode(Ball, hit, seconds, landing, SixHeight, BallSprite.BallGroundLevel));
        // Signal and event come at 0.7 of the flight, 2.24 seconds after the hit, while the ball
        // still flies on to its landing at 3.2.
        var gone = hit + seconds * OutOfField.ballOutOfFieldAtDurationAmount;
        Show(LiveMatch2DUmpire.SIGNAL.B6, gone);
        Tell(Event.BALL_OUT_OF_FIELD, gone);
        return FlyUntil(hit + seconds, hit);
    }

    private float BallHitBoundary()
    {
        var (hit, bat) = BallFlyFromBowlerToBatter();
        var rope = FindGap(bat);
        // One draw sets both landing and duration, so a ball that pitches further out is also
        // faster. A share of 0.5 lands at 0.65 of the way and takes 2.1 seconds.
        var share = random.NextSingle();
        var landing = Vector2.Lerp(bat, rope, HitBoundary.ballFallAfterHitDistanceAmountRange.At(share));
        var seconds = HitBoundary.ballFlyAfterHitDurationRange.At(share);
        ballTimeline.Add(new BallFlyAnimNode(Ball, hit, seconds, rope, maxHeight: 1) { BouncePosition = landing });
        RunInVain(rope, hit, seconds);
        Show(LiveMatch2DUmpire.SIGNAL.B4, hit + seconds);
        Tell(Event.BALL_HIT_BOUNDARY, hit + seconds);

        // Both ways on are measured by the stretch between landing and rope. Up to 2 seconds the
        // ball goes 0.15 of it outwards in half a second; a slower one rolls 0.1 of it back in a
        // full second.
        var (way, bounce, after) = seconds <= HitBoundary.durationMilestone
            ? ((rope - landing) * 0.15f, 1 / 2f, HitBoundary.bounceOutDurationAfterHitBoundary)
            : ((landing - rope) * 0.1f, 1 / 3f, HitBoundary.bounceBackDurationAfterHitBoundary);
        ballTimeline.Add(new BallFlyAnimNode(Ball, hit + seconds, after, rope + way, maxHeight: 0.4f) { BouncePosition = rope + way * bounce });
        return FlyUntil(hit + seconds + after, hit);
    }

    /// <summary>Where on the rope the ball arrives: the batsman looks in a few directions and takes the one with the widest gap.</summary>
    private Vector2 FindGap(Vector2 bat)
    {
        // The striker hits the ball and can't be in its way, but the other batsman counts as an
        // obstacle.
        var fielders = players.Where(static player => player.Type != PlayerType.BatsmanA).Select(static player => player.PlaceAtHit).ToArray();
        // Each direction is judged by the player closest to the ball's way, and the one where even
        // he is furthest off wins.
        return Enumerable.Range(0, Looks)
            .Select(_ => GetBoundaryPosition(HitBoundary.batterHitBallToBoundaryAtDegreeRange.Draw(random)))
            .MaxBy(rope => fielders.Min(fielder => DistanceFromWay(fielder, bat, rope)));
    }

    /// <summary>The nearest fielder tries to stop the ball, and comes too late.</summary>
    private void RunInVain(Vector2 rope, float hit, float seconds)
    {
        var fielder = players.Where(static player => player.Type == PlayerType.Fielder).MinBy(player => Vector2.Distance(player.Home, rope));
        if (fielder is null) return;
        var way = rope - fielder.Home;
        // He covers what his speed allows, but stops MissedBy before the rope. One who stands 2
        // away runs 1.4 at most.
        var run = Math.Min(way.Length() - MissedBy, PlayerAIEventNode.speed * seconds);
        // Someone already within MissedBy stays put. This also keeps a zero vector from Normalize,
        // which would give NaN.
        if (run > 0) Run(fielder, hit, seconds, fielder.Home + Vector2.Normalize(way) * run);
    }

    /// <summary>He runs while the ball is in the air, and arrives with it.</summary>
    private float BatsmanOutCaught(LiveMatch2DAnimationData data)
    {
        var (hit, bat) = BallFlyFromBowlerToBatter();
        var fielder = GetPlayer2D(data.catcher, PlayerType.Fielder);
        var position = GetRandomCatchBallPosition(
            GetWorldPos(fielder.posName), bat, OutCaught.ballFallToCatcherAngleDegreeRange, OutCaught.ballFallToCatcherDistanceAmountRange);
        // The further out the catch, the longer the flight: half a second in the middle, 1.75
        // halfway, 3 at the rope.
        var seconds = OutCaught.ballInTheAirDistanceDurationRange.At(position.DistanceAmount);
        ballTimeline.Add(new BallFlyNoBounceAnimNode(Ball, hit, seconds, position.Ball, SixHeight, BallSprite.BallHandLevel));
        Run(fielder, hit, seconds, position.Fielder, EaseType.easeOutSine);
        Show(LiveMatch2DUmpire.SIGNAL.OUT, hit + seconds);
        Tell(Event.BATSMAN_OUT_CAUGHT, hit + seconds);
        // Unlike in FlyUntil, the period ends with the catch, as there is no ball left to run
        // after.
        animLiveManager.RegisterEventPeriod(LiveEventName.BallFly, hit, hit + seconds);
        return hit + seconds;
    }

    /// <summary>Fielders run after the ball until all is over.</summary>
    private float FlyUntil(float end, float hit)
    {
        // The period outlasts the returned end by the delay before the fade-out, so nobody stops
        // early.
        animLiveManager.RegisterEventPeriod(LiveEventName.BallFly, hit, end + Generic.delayBeforeFadeOut);
        return end;
    }
}

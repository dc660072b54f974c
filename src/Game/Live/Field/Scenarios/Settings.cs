using System.Numerics;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>
/// All that shapes the play of a ball. Durations are seconds, angles degrees, distances shares of the way from the middle to the rope,
/// times within a flight or a run shares of it.
/// </summary>
internal static class Settings
{
    public static class Generic
    {
        public const float fadeInDuration = 1.5f;
        public const float fadeOutDuration = 1;
        public const float delayBeforeFadeOut = 0.5f;

        /// <summary>Where the ball sits on the bowler's edge before his run.</summary>
        public static readonly Range bowlerHoldBallAngleDegreeRange = new(30, 135);
        public const float bowlerRunDuration = 2;
        public const float throwBallAtTimeAmountWhileBowlerRun = 0.85f;

        public const float ballThrownToBatterDuration = 0.75f;

        /// <summary>Where the ball pitches on its way to the bat.</summary>
        public static readonly Range bowlerThrowBallBounceAmountRange = new(0.3f, 0.85f);

        /// <summary>How far the striker steps towards the ball.</summary>
        public static readonly Range batsmanMoveToBatRange = new(0.2f, 0.9f);
        public const float batsmanMovesToBatAtBallThrowTimeAmount = 0.8f;

        /// <summary>How far from the straight line the ball reaches the edge of batsman or keeper.</summary>
        public const float hitBallDegreeRange = 45;

        /// <summary>How far from the straight line the ball reaches the edge of a fielder.</summary>
        public const float catchBallInDegreeRange = 30;

        /// <summary>Beside the place where the keeper takes the ball.</summary>
        public static readonly Range wkCatchRange = new(-0.1f, 0.1f);

        /// <summary>From where players come who are new on the field.</summary>
        public static readonly Vector2 offsetAssignBatsman = new(0.5f, -0.5f);
        public static readonly Vector2 offsetAssignBowler = new(-0.5f, -0.5f);
        public static readonly Vector2 offsetAssignWK = new(-0.6f, 0);
        public const float finishAssignPlayerAtTimeAmountWhileFadeIn = 0.9f;

        /// <summary>Nobody catches a ball nearer to the middle or further out.</summary>
        public const float minDistanceAmountBallFallAfterHit = 0.1f;
        public const float maxDistanceAmountBallFallAfterHit = 0.96f;
    }

    /// <summary>Fours.</summary>
    public static class HitBoundary
    {
        public static readonly Range batterHitBallToBoundaryAtDegreeRange = new(0, 360);

        /// <summary>Where the ball lands first, as a share of its way.</summary>
        public static readonly Range ballFallAfterHitDistanceAmountRange = new(0.4f, 0.9f);

        /// <summary>For the nearest and the furthest landing.</summary>
        public static readonly Range ballFlyAfterHitDurationRange = new(3, 1.2f);

        /// <summary>A faster ball carries on over the rope, a slower one comes back from it.</summary>
        public const float durationMilestone = 2;
        public const float bounceOutDurationAfterHitBoundary = 0.5f;
        public const float bounceBackDurationAfterHitBoundary = 1;
    }

    /// <summary>Balls that pass the bat.</summary>
    public static class NotHitBall
    {
        public static readonly Range ballThrownToWKDurationRange = new(0.65f, 0.85f);
        public const float wkStartRunAtTimeAmountWhileBallThrown = 0.5f;
    }

    public static class OutBowl
    {
        public static readonly Range ballFlyFromBatterToWicketDurationRange = new(0.6f, 0.75f);
    }

    public static class OutCaught
    {
        public const float ballFallToCatcherAngleDegreeRange = 15;
        public const float ballFallToCatcherDistanceAmountRange = 0.12f;

        /// <summary>For a catch in the middle and one at the rope.</summary>
        public static readonly Range ballInTheAirDistanceDurationRange = new(0.5f, 3);
    }

    public static class OutLBW
    {
        public const float ballThrowToBatsmanLegDuration = 0.8f;
        public static readonly Range angleBatsmanLegHitBallInDegreeRange = new(210, 310);
        public const float batsmanStartMoveAtTimeAmountWhileBallThrown = 0.9f;
        public const float batsmanMoveToLegHitBallDuration = 0.2f;
        public const float ballBounceFromBatsmanLegDuration = 0.8f;
    }

    /// <summary>Sixes.</summary>
    public static class OutOfField
    {
        public static readonly Range batterHitBallToBoundaryAtDegreeRange = new(0, 360);
        public const float ballFlyFromBatterToOutOfFieldDuration = 3.2f;
        public static readonly Range ballFlyOutOfFieldMultiplierDistanceRange = new(1.05f, 1.15f);
        public const float ballOutOfFieldAtDurationAmount = 0.7f;
    }

    public static class OutStumped
    {
        public const float ballThrownToWKDirectDuration = 1.2f;
        public const float angleWKCatchBallInDegree = 290;

        /// <summary>The striker leaves his crease, waits and turns back.</summary>
        public const float batsmanMoveToBatAtTimeAmountWhileBallThrown = 0.4f;
        public const float batsmanMoveToBatDuration = 0.5f;
        public const float batsmanPauseBeforeMoveBackDuration = 0.4f;

        public const float wkMoveToCatchBallFrontAtTimeAmountWhileBallThrown = 0.85f;
        public const float wkMoveToWicketDuration = 0.3f;
    }

    /// <summary>Balls that are fielded while the batsmen run.</summary>
    public static class RunGeneric
    {
        public static readonly Range pauseToLookAtBallBeforeStartRunDurationRange = new(0.1f, 0.2f);

        /// <summary>From crease to crease.</summary>
        public static readonly Range batsmanRunDurationRange = new(1.2f, 1.5f);
        public static readonly Range runToLineRandomRange = new(-0.03f, 0.03f);

        /// <summary>How far the batsmen set off when they don't run.</summary>
        public static readonly Range distanceRunZeroLineAmountRange = new(0.15f, 0.4f);

        /// <summary>How long after the run the throw arrives.</summary>
        public static readonly Range ballReachesBowlerOrWKAfterRunTimeRange = new(0.3f, 1);

        /// <summary>
        /// How much of the last run is over when the throw breaks the wicket that the late batsman just left, or runs to.
        /// </summary>
        public static readonly Range ballHitNearWicketRange = new(0.4f, 0.45f);
        public static readonly Range ballHitFarWicketRange = new(0.55f, 0.8f);

        /// <summary>For a fielder in the middle and one at the rope.</summary>
        public static readonly Range ballFallToCatcherAngleDegreeRange = new(15, 5);
        public const float ballFallToCatcherDistanceAmountRange = 0.12f;
        public const float ballFallToAdjustedCatcherDistanceAmountRange = 0.01f;

        /// <summary>The ball's way between the hit and the end of the throw.</summary>
        public const float ballReachesFielderAtTimeAmount = 0.4f;
        public const float fielderThrowsBallAtTimeAmount = 0.45f;

        /// <summary>How the ball leaves a wicket that it broke.</summary>
        public static readonly Range distanceAmountAfterBallHitWicketRange = new(0.02f, 0.05f);
        public const float ballReflectWicketDuration = 0.25f;
    }
}

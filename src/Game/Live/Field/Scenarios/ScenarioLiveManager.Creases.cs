/*
 * Lays out a bowled, stumped or leg-before ball before the clock plays it. Each of the three
 * methods adds moves to the timelines of the ball and the players, with times that build on
 * ThrowTime, and books the event and the umpire's signal. Each returns a time on that same clock.
 */
using System.Numerics;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Live.Field.Timelines;
using static Quendrix.Game.Live.Field.FieldAreaSprite;
using static Quendrix.Game.Live.Field.Scenarios.Settings;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Batsmen who are out without having hit the ball.</summary>
partial class ScenarioLiveManager
{
    /// <summary>The ball doesn't pitch: it goes straight into the stumps.</summary>
    private float BatsmanOutBowl()
    {
        var seconds = OutBowl.ballFlyFromBatterToWicketDurationRange.Draw(random);
        // Up to 0.12 to either side of the middle stump and 0.1 before it, so y is 0.83.
        var stump = wicket1 + new Vector2(Spread(HalfWicket), -0.1f);
        ballTimeline.Add(new LinearMoveAnimLiveNode(Ball, ThrowTime, seconds, stump));
        BatsmanMovesToBat(seconds);
        // Bowl would make the ball pitch, so it isn't used and the throw has to be told here; that
        // also gives the arrival time.
        return Out(Event.BATSMAN_OUT_BOWL, TellThrow(seconds));
    }

    /// <summary>The striker is out of his crease when the keeper breaks the wicket.</summary>
    private float BatsmanOutStumped()
    {
        const float seconds = OutStumped.ballThrownToWKDirectDuration;
        var (striker, keeper) = (GetPlayer2D(PlayerType.BatsmanA), GetPlayer2D(PlayerType.WicketKeeper));
        // Aimed at the keeper's edge as he will stand after his step forward, not at his home.
        var caught = Bowl(seconds, Player2DInfo.GetBoundaryPos(wk_Move_Catch_Ball_Front, OutStumped.angleWKCatchBallInDegree), ball_Bounce_Pos);

        var leaves = ThrowTime + seconds * OutStumped.batsmanMoveToBatAtTimeAmountWhileBallThrown;
        var returns = leaves + OutStumped.batsmanMoveToBatDuration + OutStumped.batsmanPauseBeforeMoveBackDuration;
        Run(striker, leaves, OutStumped.batsmanMoveToBatDuration, batsman_MoveToBat);
        Run(striker, returns, OutStumped.batsmanMoveToBatDuration, striker.Home);

        var steps = ThrowTime + seconds * OutStumped.wkMoveToCatchBallFrontAtTimeAmountWhileBallThrown;
        // Lasting until caught, his step ends just as the ball arrives, and the run to the wicket
        // starts from there.
        Run(keeper, steps, caught - steps, wk_Move_Catch_Ball_Front);
        Run(keeper, caught, OutStumped.wkMoveToWicketDuration, wicket1);
        // The ball goes with the keeper for exactly as long as he runs.
        ballTimeline.Add(new AssignParentAnimLiveNode(Ball, caught, OutStumped.wkMoveToWicketDuration, keeper.playerSprite));
        return Out(Event.BATSMAN_OUT_STUMPED, caught + OutStumped.wkMoveToWicketDuration);
    }

    private float BatsmanOutLBW()
    {
        const float seconds = OutLBW.ballThrowToBatsmanLegDuration;
        var leg = Player2DInfo.GetBoundaryPos(batsman_MoveToLBW, OutLBW.angleBatsmanLegHitBallInDegreeRange.Draw(random));
        var struck = Bowl(seconds, leg, ball_Bounce_Pos);
        Tell(Event.BATSMAN_OUT_LBW, struck);

        var steps = ThrowTime + seconds * OutLBW.batsmanStartMoveAtTimeAmountWhileBallThrown;
        Run(GetPlayer2D(PlayerType.BatsmanA), steps, OutLBW.batsmanMoveToLegHitBallDuration, batsman_MoveToLBW);
        var rolls = steps + OutLBW.batsmanMoveToLegHitBallDuration;
        ballTimeline.Add(new BallFlyAnimNode(Ball, rolls, OutLBW.ballBounceFromBatsmanLegDuration, FromLeg(), maxHeight: 0.5f));
        // The event is told on impact, but the signal waits until the ball has rolled away.
        Show(LiveMatch2DUmpire.SIGNAL.OUT, rolls + OutLBW.ballBounceFromBatsmanLegDuration);
        return struck + OutLBW.ballBounceFromBatsmanLegDuration;
    }

    /// <summary>Anywhere from the left over the middle to the right.</summary>
    private Vector2 FromLeg()
    {
        // Runs from 0 to 2 to cover both halves: 0.5 gives (-0.375, 0.175) and 1.5 gives (0.375,
        // 0.175).
        var share = 2 * random.NextSingle();
        return share < 1
            ? Vector2.Lerp(Ball_BounceBatsmanLeg_Left, Ball_BounceBatsmanLeg, share)
            : Vector2.Lerp(Ball_BounceBatsmanLeg, Ball_BounceBatsmanLeg_Right, share - 1);
    }

    private float Out(Event how, float time)
    {
        Tell(how, time);
        Show(LiveMatch2DUmpire.SIGNAL.OUT, time);
        return time;
    }
}

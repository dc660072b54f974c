using System.Numerics;
using Quendrix.Engine.Motion;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Live;
using static Quendrix.Game.Live.Field.FieldAreaSprite;
using static Quendrix.Game.Live.Field.Scenarios.FieldGeometry;
using static Quendrix.Game.Live.Field.Scenarios.Settings;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>What all balls have in common, from the players' coming to their leaving.</summary>
partial class ScenarioLiveManager
{
    private const float ThrowTime = Generic.fadeInDuration + Generic.bowlerRunDuration * Generic.throwBallAtTimeAmountWhileBowlerRun;

    private const float NameFadeSeconds = 0.4f;

    private void FadeInStart()
    {
        foreach (var player in players)
        {
            player.playerSprite.Position = player.Home;
            player.animTimeline.Add(new FadingAnimLiveNode(player.playerSprite, 0, Generic.fadeInDuration, 0, 1));
        }
        PutBallInBowlersHand();
    }

    private void PutBallInBowlersHand()
    {
        var bowler = GetPlayer2D(PlayerType.Bowler).playerSprite;
        Ball.PutInHand(bowler, Player2DInfo.GetBoundaryPos(bowler.Position, Generic.bowlerHoldBallAngleDegreeRange.Draw(random)));
        ballTimeline.Add(new FadingAnimLiveNode(Ball, 0, Generic.fadeInDuration, 0, 1));
        ballTimeline.Add(new AssignParentAnimLiveNode(Ball, 0, ThrowTime, bowler));
    }

    /// <summary>Tells who bats and who bowls until the ball is on its way.</summary>
    private void ShowNames()
    {
        foreach (var name in field2D.names)
        {
            ballTimeline.Add(new FadingAnimLiveNode(name, 0, Generic.fadeInDuration, 0, 1));
            ballTimeline.Add(new FadingAnimLiveNode(name, ThrowTime - NameFadeSeconds, NameFadeSeconds, 1, 0));
        }
    }

    /// <summary>Whoever is new walks to his place.</summary>
    private void AssignPlayers(LiveMatch2DAnimationData data)
    {
        Assign(data.assignBatsmanA, PlayerType.BatsmanA, Generic.offsetAssignBatsman);
        Assign(data.assignBatsmanB, PlayerType.BatsmanB, Generic.offsetAssignBatsman);
        Assign(data.assignBowler, PlayerType.Bowler, Generic.offsetAssignBowler);
        Assign(data.assignWicketkeeper == Guid.Empty ? Guid.Empty : data.wicketKeeper, PlayerType.WicketKeeper, Generic.offsetAssignWK);
    }

    private void Assign(Guid playerId, PlayerType playerType, Vector2 offset)
    {
        if (playerId == Guid.Empty) return;
        var player = GetPlayer2D(playerId, playerType);
        const float seconds = Generic.fadeInDuration * Generic.finishAssignPlayerAtTimeAmountWhileFadeIn;
        player.animTimeline.Add(new LinearMoveAnimLiveNode(player.playerSprite, 0, seconds, player.Home) { StartPosition = player.Home + offset });
    }

    private void BowlerRunToThrowBall() =>
        Run(GetPlayer2D(PlayerType.Bowler), Generic.fadeInDuration, Generic.bowlerRunDuration, bowler_EndRun, EaseType.easeInSine);

    private void FadeOutEnd(float time)
    {
        foreach (var player in players)
            player.animTimeline.Add(new FadingAnimLiveNode(player.playerSprite, time + Generic.delayBeforeFadeOut, Generic.fadeOutDuration, 1, 0));
        ballTimeline.Add(new FadingAnimLiveNode(Ball, time + Generic.delayBeforeFadeOut, Generic.fadeOutDuration, 1, 0));
    }

    /// <summary>The bowler's ball to the bat.</summary>
    /// <returns>When and where the striker hits it.</returns>
    private (float Time, Vector2 Place) BallFlyFromBowlerToBatter()
    {
        const float seconds = Generic.ballThrownToBatterDuration;
        var bat = BatsmanMovesToBat(seconds);
        var hit = GetRandomCatchBallPosition(bat, bowler_EndRun, rimRange: Generic.hitBallDegreeRange).Ball;
        var pitch = Vector2.Lerp(bowler_EndRun, hit, Generic.bowlerThrowBallBounceAmountRange.Draw(random));
        var time = Bowl(seconds, hit, pitch);
        Tell(Event.BATSMAN_HIT_BALL, time);
        return (time, hit);
    }

    /// <summary>The ball passes the bat, on either side, into the keeper's gloves.</summary>
    private float BatsmanNotHitBall()
    {
        var seconds = NotHitBall.ballThrownToWKDurationRange.Draw(random);
        BatsmanMovesToBat(0.7f * seconds);
        var side = random.Next(2) == 0 ? 1 : -1;
        var gloves = ball_NotHit_WK_Catch * new Vector2(side, 1) + new Vector2(Generic.wkCatchRange.Draw(random), 0);
        var time = Bowl(seconds, GetRandomCatchBallPosition(gloves, bowler_EndRun, rimRange: Generic.hitBallDegreeRange).Ball, ball_Bounce_Pos);
        var start = float.Lerp(ThrowTime, time, NotHitBall.wkStartRunAtTimeAmountWhileBallThrown);
        Run(GetPlayer2D(PlayerType.WicketKeeper), start, time - start, gloves);
        Tell(Event.BATSMAN_NOT_HIT_BALL, time);
        return time;
    }

    /// <summary>The striker steps into the ball in the last moment.</summary>
    /// <returns>Where he is then.</returns>
    private Vector2 BatsmanMovesToBat(float flySeconds)
    {
        var striker = GetPlayer2D(PlayerType.BatsmanA);
        var bat = Vector2.Lerp(striker.Home, batsman_MoveToBat, Generic.batsmanMoveToBatRange.Draw(random));
        var start = flySeconds * Generic.batsmanMovesToBatAtBallThrowTimeAmount;
        Run(striker, ThrowTime + start, flySeconds - start, bat);
        return bat;
    }

    /// <summary>The bowler lets the ball go.</summary>
    /// <returns>When it arrives.</returns>
    private float Bowl(float seconds, Vector2 target, Vector2 pitch)
    {
        ballTimeline.Add(new BallThrowFromBLAnimNode(Ball, ThrowTime, seconds, target, pitch));
        return TellThrow(seconds);
    }

    private float TellThrow(float seconds)
    {
        Tell(Event.BOWLER_THROW_BALL, ThrowTime);
        Tell(Event.BATSMAN_BATS, ThrowTime + seconds / 2);
        return ThrowTime + seconds;
    }

    private static void Run(Player2DInfo player, float startTime, float duration, Vector2 target, EaseType ease = EaseType.linear) =>
        player.animTimeline.Add(new MoveWithEaseAnimaLiveNode(player.playerSprite, startTime, duration, target, ease));

    /// <summary>Somebody at or near a place gets the ball on the side from which it comes.</summary>
    /// <param name="angleRange">How far he may be to either side of the place, as seen from the middle.</param>
    /// <param name="distanceRange">How much nearer or further; without it he is at the place itself.</param>
    /// <param name="rimRange">How far from the straight line the ball reaches him.</param>
    private CatchPosition GetRandomCatchBallPosition(
        Vector2 place, Vector2 ballStart, float angleRange = 0, float? distanceRange = null, float rimRange = Generic.catchBallInDegreeRange)
    {
        var distance = GetDistanceAmount(place);
        if (distanceRange is { } range) distance = GetAdjustedDistanceAmount(distance, range).Draw(random);
        var fielder = GetFieldPos(GetField2DAngleFromPosition(place) + Spread(angleRange), distance);
        var rim = GetField2DAngleFromPosition(ballStart - fielder) + Spread(rimRange);
        return new CatchPosition(Player2DInfo.GetBoundaryPos(fielder, rim), fielder, distance);
    }

    private float Spread(float range) => new Range(-range, range).Draw(random);
}

/*
 * Plays a ball that a fielder picks up, ending in 0 to 3 runs or in a run-out. Both scenarios take
 * the time and place of the hit from BallFlyFromBowlerToBatter, then lay out the batsmen's runs,
 * because the last run decides when the throw must arrive. FieldBall splits the time between hit
 * and arrival into flight, hold and throw, and ThrowBack or Keep carries the ball on from there.
 * The time returned goes to FadeOutEnd in PopulateData.
 */
using System.Numerics;
using Quendrix.Engine;
using Quendrix.Game.Live.Field.Timelines;
using Quendrix.Model.Live;
using static Quendrix.Game.Live.Field.FieldAreaSprite;
using static Quendrix.Game.Live.Field.Scenarios.FieldGeometry;
using static Quendrix.Game.Live.Field.Scenarios.Settings;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Balls that somebody fields while the batsmen run.</summary>
partial class ScenarioLiveManager
{
    /// <summary>
    /// BatsmanOutRun counts the unfinished run too, so a run-out after three completed runs is
    /// logged and shown in the third.
    /// </summary>
    private const int MostRuns = 3;

    /// <summary>In field units a second. Whoever has further to go sees the shot coming and leaves sooner.</summary>
    private const float FastestFielder = 1.5f;

    private float FielderCatchBallOnGround(LiveMatch2DAnimationData data)
    {
        var (hit, bat) = BallFlyFromBowlerToBatter();
        var runs = Math.Clamp(data.batsmanDoRun, 0, MostRuns);
        var lastRun = BatsmanRunSwapAfterHitBall(hit, runs);
        // The throw comes in 0.3 to 1 second after both batsmen are home, so it can't look like a
        // run-out.
        var arrives = lastRun.To + RunGeneric.ballReachesBowlerOrWKAfterRunTimeRange.Draw(random);

        var fielder = GetPlayer2D(data.catcher, PlayerType.Fielder);
        var place = GetWorldPos(fielder.posName);
        // Only the distance changes; the angle of his usual place is kept, so he still fields in
        // his own direction.
        if (GetSuitableDistance(GetDistanceAmount(place), runs) is { } distance)
            place = GetFieldPos(GetField2DAngleFromPosition(place), distance);
        var pickUp = FieldBall(fielder, hit, arrives, bat, place, RunGeneric.ballFallToAdjustedCatcherDistanceAmountRange);

        // The catcher may be the bowler himself. He holds on to the ball, since the throw would go
        // to him.
        if (fielder.Type == PlayerType.Bowler) Keep(fielder, hit, arrives);
        else
        {
            var hands = GetRandomCatchBallPosition(bowler_EndRun, pickUp.Ball).Ball;
            ThrowBack(hit, arrives, hands, maxHeight: 3, endHeight: BallSprite.BallHandLevel + pickUp.DistanceAmount / 3);
        }
        Tell(runs switch
        {
            1 => Event.BATSMAN_DO_1_RUN,
            2 => Event.BATSMAN_DO_2_RUN,
            3 => Event.BATSMAN_DO_3_RUN,
            _ => Event.BATSMAN_DO_0_RUN,
        }, arrives);
        return arrives;
    }

    /// <summary>The throw breaks the wicket to which a batsman runs, and he is out.</summary>
    private float BatsmanOutRun(LiveMatch2DAnimationData data)
    {
        // The hit has to be laid out first: the runs, the pick-up and the throw are all timed from
        // it.
        var (hit, bat) = BallFlyFromBowlerToBatter();
        // The run in which he is out isn't among the completed ones, hence one more. Out after one
        // completed run means that two are shown.
        var runs = data.batsmanDoRun + 1;
        if (runs > MostRuns) Log.Error($"No more than {MostRuns} runs can be shown, and a batsman was run out on the {runs}th.");
        runs = Math.Clamp(runs, 1, MostRuns);
        var lastRun = BatsmanRunSwapAfterHitBall(hit, runs);

        var fielder = GetPlayer2D(data.catcher, PlayerType.Fielder);
        var place = GetWorldPos(fielder.posName);
        // The striker comes back with every other run.
        var isAtStrikersEnd = data.outActor == data.batsManA == runs is 2;
        // The two comparisons with run 2 cancel each other: the far range is drawn when batsManA
        // is out, the near one otherwise. Both stay below 1, so the wicket breaks before the last
        // run is over.
        var moment = isAtStrikersEnd == runs is 2 ? RunGeneric.ballHitFarWicketRange : RunGeneric.ballHitNearWicketRange;
        var breaks = lastRun.At(moment.Draw(random));
        var pickUp = FieldBall(fielder, hit, breaks, bat, place, RunGeneric.ballFallToCatcherDistanceAmountRange);

        var wicket = (isAtStrikersEnd ? wicket1 : wicket2) + new Vector2(Spread(HalfWicket), 0);
        ThrowBack(hit, breaks, wicket, maxHeight: 2, endHeight: BallSprite.BallHandLevel);
        var away = wicket + GetFieldPos(360 * random.NextSingle(), RunGeneric.distanceAmountAfterBallHitWicketRange.Draw(random));
        ballTimeline.Add(new BallFlyAnimNode(
            Ball, breaks, RunGeneric.ballReflectWicketDuration, away, maxHeight: BallSprite.BallHandLevel + pickUp.DistanceAmount / 3));
        // Both batsmen finish their run even though the wicket is broken earlier, so the later of
        // the two times counts.
        return Math.Max(lastRun.To, Out(Event.BATSMAN_OUT_RUN, breaks + RunGeneric.ballReflectWicketDuration));
    }

    /// <summary>A fielder whose place doesn't suit the number of runs meets the ball nearer or further out.</summary>
    private static float? GetSuitableDistance(float distanceAmount, int runs)
    {
        // Each distance suits two numbers of runs: below 0.4 it is 0 or 1, below 0.75 it is 1 or
        // 2, further out 2 or 3. A fielder at 0.8 with 1 run is moved in to 0.45, one at 0.3 with
        // 3 runs out to 0.95.
        var fewest = distanceAmount switch { < 0.4f => 0, < 0.75f => 1, _ => 2 };
        if (runs == fewest || runs == fewest + 1) return null;
        return runs switch { 0 => 0.42f, 1 => 0.45f, 2 => 0.75f, _ => 0.95f };
    }

    /// <summary>Ball and fielder meet, and he holds it for a moment.</summary>
    /// <param name="end">When his throw arrives.</param>
    private CatchPosition FieldBall(Player2DInfo fielder, float hit, float end, Vector2 bat, Vector2 place, float distanceRange)
    {
        var angleRange = RunGeneric.ballFallToCatcherAngleDegreeRange.At(GetDistanceAmount(place));
        var pickUp = FindPickUp(fielder, place, bat, angleRange, distanceRange);
        // With a hit at 3 and an end at 8 he meets the ball at 5 and throws at 5.25.
        var (meets, throws) = TimesOf(hit, end);
        ballTimeline.Add(new BallFlyAnimNode(Ball, hit, meets - hit, pickUp.Ball, maxHeight: BallSprite.BallHandLevel / 2));
        ballTimeline.Add(new AssignParentAnimLiveNode(Ball, meets, throws - meets, fielder.playerSprite));
        // He leaves just in time at FastestFielder, but not before ThrowTime and not after the
        // hit. If he meets the ball at 5 and has 3.75 to go, he leaves at 2.5; with 1.5 to go he
        // would leave at 4, but a hit at 3 makes him start then and run more slowly. ThrowTime
        // must not be later than the hit, or Math.Clamp throws.
        var leaves = Math.Clamp(meets - Vector2.Distance(fielder.PlaceAtHit, pickUp.Fielder) / FastestFielder, ThrowTime, hit);
        Run(fielder, leaves, meets - leaves, pickUp.Fielder);
        Tell(Event.FILDER_CATCH_BALL_ON_GROUND, throws);
        animLiveManager.RegisterEventPeriod(LiveEventName.BallFly, hit, meets);
        animLiveManager.RegisterEventPeriod(LiveEventName.ThrowBack, meets, float.PositiveInfinity);
        return pickUp;
    }

    /// <summary>
    /// The ball goes to the one who fields it, and not past somebody else: if it would, it goes more to his side, or nearer to
    /// where he stands.
    /// </summary>
    private CatchPosition FindPickUp(Player2DInfo fielder, Vector2 place, Vector2 bat, float angleRange, float distanceRange)
    {
        // Batsmen don't compete for the ball. Somebody else must be left, because Max throws on an
        // empty array.
        var others = players.Where(player => player != fielder && player.Type is not (PlayerType.BatsmanA or PlayerType.BatsmanB))
            .Select(static player => player.PlaceAtHit).ToArray();
        // Look 0 tries the place asked for, look 5 the spot where he stands at the hit, and the
        // angle widens one, two and three times in turn. MinBy keeps the first of equals, so the
        // earliest look without any claim wins.
        return Enumerable.Range(0, Looks)
            .Select(look => GetRandomCatchBallPosition(
                Vector2.Lerp(place, fielder.PlaceAtHit, (float)look / (Looks - 1)), bat, angleRange * (1 + look % 3), distanceRange))
            .MinBy(pickUp => others.Max(other => GetClaim(other, pickUp)));

        // How strongly another player seems entitled to the ball, in field units: by how much he
        // is nearer to the pick-up, or how far the ball's way cuts into two radii around him. Zero
        // means no claim, so harmless looks don't compete with each other.
        float GetClaim(Vector2 other, CatchPosition pickUp)
        {
            var isNearerBy = Vector2.Distance(fielder.PlaceAtHit, pickUp.Fielder) - Vector2.Distance(other, pickUp.Fielder);
            var isPassedBy = 2 * PlayerSprite.Radius - DistanceFromWay(other, bat, pickUp.Ball);
            return Math.Max(0, Math.Max(isNearerBy, isPassedBy));
        }
    }

    /// <summary>Nobody waits for a throw: the bowler has the ball where it belongs.</summary>
    private void Keep(Player2DInfo bowler, float hit, float end)
    {
        // FieldBall's hold ends at this same time, so the ball passes on without a gap. He then
        // keeps it until the fade-out is over, 1.5 seconds after the end.
        var throws = TimesOf(hit, end).Throws;
        ballTimeline.Add(new AssignParentAnimLiveNode(Ball, throws, end + Generic.delayBeforeFadeOut + Generic.fadeOutDuration - throws, bowler.playerSprite));
    }

    /// <summary>
    /// Needs the same hit and end as FieldBall, or the throw won't start when the hold ends.
    /// </summary>
    private void ThrowBack(float hit, float end, Vector2 target, float maxHeight, float endHeight)
    {
        var throws = TimesOf(hit, end).Throws;
        ballTimeline.Add(new BallFlyNoBounceAnimNode(Ball, throws, end - throws, target, maxHeight, endHeight));
    }

    private static (float Meets, float Throws) TimesOf(float hit, float end)
    {
        var way = new Range(hit, end);
        return (way.At(RunGeneric.ballReachesFielderAtTimeAmount), way.At(RunGeneric.fielderThrowsBallAtTimeAmount));
    }

    /// <returns>The time of the last run, or of the start that came to nothing.</returns>
    private Range BatsmanRunSwapAfterHitBall(float hit, int runs)
    {
        // Without a run the range still ends when both are back, so the callers can time the throw
        // by it as usual.
        if (runs == 0) return new Range(hit, BatsmansZeroRun(hit));
        var run = new Range(hit, hit);
        // Each run starts when the slower batsman has finished the one before, and odd runs lead
        // away from the own end.
        for (var number = 1; number <= runs; number++) run = new Range(run.To, ChangeEnds(run.To, isAway: number % 2 == 1));
        return run;
    }

    /// <returns>When both have arrived.</returns>
    private float ChangeEnds(float start, bool isAway) => Math.Max(
        BatsmanRunToLinePos(PlayerType.BatsmanA, start, isAway ? run_BatsmanA_DownPos : run_BatsmanA_UpPos),
        BatsmanRunToLinePos(PlayerType.BatsmanB, start, isAway ? run_BatsmanB_UpPos : run_BatsmanB_DownPos));

    /// <summary>Both set off and turn back.</summary>
    private float BatsmansZeroRun(float start) => Math.Max(
        SetOffAndReturn(PlayerType.BatsmanA, start, run_BatsmanA_UpPos, run_BatsmanA_DownPos),
        SetOffAndReturn(PlayerType.BatsmanB, start, run_BatsmanB_DownPos, run_BatsmanB_UpPos));

    private float SetOffAndReturn(PlayerType batsman, float start, Vector2 own, Vector2 other)
    {
        // The share scales both distance and duration, so a short start looks as fast as a full
        // run: with 0.3 and a drawn 1.4 seconds, one way takes 0.42.
        var share = RunGeneric.distanceRunZeroLineAmountRange.Draw(random);
        var turns = BatsmanRunToLinePos(batsman, start, Vector2.Lerp(own, other, share), share, hasPause: false);
        // The pause skipped on the way out is taken here, before he turns back.
        return BatsmanRunToLinePos(batsman, turns, own, share);
    }

    /// <returns>When he arrives.</returns>
    private float BatsmanRunToLinePos(PlayerType batsman, float start, Vector2 target, float scale = 1, bool hasPause = true)
    {
        // The pause moves the start itself, so it also counts in the arrival time that is
        // returned.
        if (hasPause) start += RunGeneric.pauseToLookAtBallBeforeStartRunDurationRange.Draw(random);
        var seconds = RunGeneric.batsmanRunDurationRange.Draw(random) * scale;
        Run(GetPlayer2D(batsman), start, seconds, target + new Vector2(RunGeneric.runToLineRandomRange.Draw(random), 0));
        return start + seconds;
    }
}

/*
 * Invents a timeline for a single ball from its outcome, so that a match without written positions
 * can still be played from above. Of runs the private constructor, which fills one list: wickets
 * reset, the players' places, the throw, the outcome, any runs and the end. MatchVisualizer goes
 * through the list in order, so when two entries fall into the same time step the later one has
 * the last word. Heights are all zero, so the ball is drawn as if it stayed on the ground.
 */
using System.Numerics;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Model.Live;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Fielding;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Older;

/// <summary>Writes down where all were on a ball, from what is known of it, for records that don't say.</summary>
internal sealed class BallSketch
{
    /// <summary>
    /// Seconds from the start of the ball. They must keep rising, because durations are worked out
    /// as differences between them.
    /// </summary>
    private const float Thrown = 0.5f, Hit = 1.1f, Caught = 2.6f, Over = 3.4f;

    private readonly List<VisualizationData> entries = [];

    private BallSketch(LiveMatch2DAnimationData ball)
    {
        // Comes first, so that a wicket put down later in the list isn't set up again by this
        // entry.
        Add(VisualizationEvent.WicketsReset, 0);
        foreach (var fielder in ball.bowlTeamLineUp.Where(static slot => slot.Role == SquadRole.Lineup))
            Enter(fielder.PlayerID, PlaceOf(fielder, ball.isPowerPlayMode));
        // The batsmen aren't in the bowling side's line-up, so they are entered apart from the
        // fielders, at the two ends where Run starts them.
        Enter(ball.batsManA, At(POSNAME.Batsman_Striker));
        Enter(ball.batsManB, At(POSNAME.Batsman_NoneStriker));
        var (bowler, striker) = (At(POSNAME.Bowler_A_Left), At(POSNAME.Batsman_Striker));
        Add(VisualizationEvent.BallStart, Thrown, bowler);
        Move(VisualizationEvent.BallMoveAir, Guid.Empty, bowler, striker, Thrown, Hit);
        TellOutcome(ball, striker);
        // Other numbers, such as 0 or 4, bring no running; this also keeps Run from dividing by
        // zero.
        if (ball.batsmanDoRun is 1 or 2 or 3) Run(ball);
        // Added last: a drop location ends at this same instant, and an entry after this one could
        // show the ball or its mark again.
        Add(VisualizationEvent.BallEnd, Over);
    }

    public static BallVisualizationData Of(LiveMatch2DAnimationData ball) =>
        new() { Timeline = ball.timeLine, Visualization = new BallSketch(ball).entries };

    private static Vector2 At(POSNAME name) => FieldPosRefUI.GetPos(name);

    /// <summary>
    /// A slot without a position, or with one that has no place on the field, gives the zero
    /// vector, which LiveMatchFieldArea draws in the middle.
    /// </summary>
    private static Vector2 PlaceOf(UnitLineUp slot, bool isPowerPlay) =>
        FieldPosRefUI.NameOf(slot.PositionIn(isPowerPlay) ?? "") is var name and not POSNAME.None ? At(name) : default;

    /// <summary>
    /// Adds what follows the hit, beginning where the striker stands. An event without a case adds
    /// nothing, and the ball then rests with the striker until BallEnd.
    /// </summary>
    private void TellOutcome(LiveMatch2DAnimationData ball, Vector2 from)
    {
        // When the catcher's ID isn't in the bowling side's line-up, the wicket keeper's place is
        // used, so there is always somewhere for the ball to go.
        var catcher = ball.bowlTeamLineUp.Find(slot => slot.PlayerID == ball.catcher) is { } slot
            ? PlaceOf(slot, ball.isPowerPlayMode)
            : At(POSNAME.Wicket_Keeper);
        switch (ball.eventType)
        {
            case Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD:
                var rope = FieldAreaEdge(ball.timeLine.BallsBowled);
                var way = ball.eventType == Event.BALL_OUT_OF_FIELD ? VisualizationEvent.BallMoveAir : VisualizationEvent.BallMoveGround;
                Move(way, Guid.Empty, from, rope, Hit, Caught);
                // From and to are the same, since this only marks a spot, from 2.6 to 3.4 seconds.
                Move(VisualizationEvent.BallDropLocation, Guid.Empty, rope, rope, Caught, Over);
                break;
            case Event.FILDER_CATCH_BALL_ON_GROUND or Event.BATSMAN_OUT_RUN:
                Move(VisualizationEvent.BallMoveGround, Guid.Empty, from, catcher, Hit, Caught);
                Add(VisualizationEvent.FielderCatchGround, Caught);
                if (ball.eventType == Event.BATSMAN_OUT_RUN) Add(VisualizationEvent.BottomWicketDown, Caught);
                break;
            case Event.BATSMAN_OUT_CAUGHT:
                Move(VisualizationEvent.BallMoveAir, Guid.Empty, from, catcher, Hit, Caught);
                Add(VisualizationEvent.FielderCatchAir, Caught);
                break;
            case Event.BATSMAN_OUT_BOWL or Event.BATSMAN_OUT_STUMPED:
                Add(VisualizationEvent.TopWicketDown, Hit);
                break;
            case Event.BATSMAN_NOT_HIT_BALL:
                // The ball flies on past the striker and needs 0.3 seconds to the keeper, from 1.1
                // to 1.4, instead of the 1.5 seconds of a ball that was hit.
                Move(VisualizationEvent.BallMoveAir, Guid.Empty, from, At(POSNAME.Wicket_Keeper), Hit, Hit + 0.3f);
                Add(VisualizationEvent.WicketKeeperCatchedBall, Hit + 0.3f);
                break;
        }
    }

    /// <summary>Each ball of an innings goes another way.</summary>
    private static Vector2 FieldAreaEdge(int ball)
    {
        // A step of 2.4 radians is about 137 degrees, so balls that follow each other go far
        // apart, and the same number gives the same spot at each replay. Ball 1 has a cosine of
        // -0.74 and a sine of 0.68, which puts it at -0.37 of the width and 0.34 of the height
        // from the middle.
        var (sin, cos) = MathF.SinCos(ball * 2.4f);
        return new Vector2(cos * FieldPosRefUI.width, sin * FieldPosRefUI.height) / 2;
    }

    /// <summary>The batsmen change ends with each run.</summary>
    private void Run(LiveMatch2DAnimationData ball)
    {
        var (here, there) = (At(POSNAME.Batsman_Striker), At(POSNAME.Batsman_NoneStriker));
        // The 2.3 seconds between hit and end are shared equally: two runs take 1.15 seconds each
        // and start at 1.1 and 2.25.
        var seconds = (Over - Hit) / ball.batsmanDoRun;
        // The 0.01 taken off the limit stops rounding in the sum from starting one run too many
        // just before the end.
        for (var start = Hit; start < Over - 0.01f; start += seconds)
        {
            // Ending 0.01 seconds early keeps this run from still being due at the moment when the
            // next one starts.
            Move(VisualizationEvent.PlayerMove, ball.batsManA, here, there, start, start + seconds - 0.01f);
            Move(VisualizationEvent.PlayerMove, ball.batsManB, there, here, start, start + seconds - 0.01f);
            (here, there) = (there, here);
        }
    }

    private void Enter(Guid player, Vector2 place) =>
        entries.Add(new VisualizationData { ObjectID = player, VisualEvent = VisualizationEvent.PlayerEnterField, ObjectLocation = new(place.X, place.Y, 0) });

    /// <summary>
    /// Leaves the duration at zero, which makes the entry a moment and not a stretch of time.
    /// </summary>
    private void Add(VisualizationEvent kind, float time, Vector2 place = default) =>
        entries.Add(new VisualizationData { VisualEvent = kind, StartTime = time, ObjectLocation = new(place.X, place.Y, 0) });

    private void Move(VisualizationEvent kind, Guid who, Vector2 from, Vector2 to, float start, float end) => entries.Add(new VisualizationData
    {
        ObjectID = who, VisualEvent = kind, ObjectLocation = new(from.X, from.Y, 0), TargetLocation = new(to.X, to.Y, 0), StartTime = start,
        Duration = end - start,
    });
}

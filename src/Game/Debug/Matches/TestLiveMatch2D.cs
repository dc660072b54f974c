using Quendrix.Model.Live;
using Quendrix.Model.Squad;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Debug.Matches;

/// <summary>Makes balls that come to what one wants, with the players of a match.</summary>
internal static class TestLiveMatch2D
{
    /// <summary>All that the field can show.</summary>
    public static IReadOnlyList<Event> Outcomes { get; } =
    [
        Event.BATSMAN_NOT_HIT_BALL, Event.FILDER_CATCH_BALL_ON_GROUND, Event.BALL_HIT_BOUNDARY, Event.BALL_OUT_OF_FIELD, Event.BATSMAN_OUT_STUMPED,
        Event.BATSMAN_OUT_RUN, Event.BATSMAN_OUT_CAUGHT, Event.BATSMAN_OUT_BOWL, Event.BATSMAN_OUT_LBW,
    ];

    /// <param name="numRun">Counts where the ball is stopped on the ground, and before a run out.</param>
    public static LiveMatch2DAnimationData GetAnimationData(LiveMatchData match, Event matchEvent, int numRun, Random random)
    {
        var walk = new LiveMatch2DController(match);
        walk.MoveToNextBall();
        var ball = walk.GetCurrentAnimationData();
        var fielders = ball.bowlTeamLineUp.Where(slot => slot.Role == SquadRole.Lineup && slot.PlayerID != ball.bowler && slot.PlayerID != ball.wicketKeeper)
            .ToArray();
        var fielder = fielders[random.Next(fielders.Length)].PlayerID;
        var isOut = matchEvent >= Event.BATSMAN_OUT_STUMPED;
        ball.eventType = matchEvent;
        ball.outActor = isOut ? ball.batsManA : Guid.Empty;
        ball.catcher = matchEvent is Event.FILDER_CATCH_BALL_ON_GROUND or Event.BATSMAN_OUT_RUN or Event.BATSMAN_OUT_CAUGHT ? fielder : Guid.Empty;
        ball.outMaker = !isOut ? Guid.Empty
            : ball.catcher != Guid.Empty ? ball.catcher
            : matchEvent == Event.BATSMAN_OUT_STUMPED ? ball.wicketKeeper
            : ball.bowler;
        ball.batsmanDoRun = matchEvent switch
        {
            Event.FILDER_CATCH_BALL_ON_GROUND or Event.BATSMAN_OUT_RUN => numRun,
            Event.BALL_HIT_BOUNDARY => 4,
            Event.BALL_OUT_OF_FIELD => 6,
            _ => 0,
        };
        return ball;
    }
}

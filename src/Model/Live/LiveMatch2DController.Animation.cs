using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>What the field shows of a ball.</summary>
partial class LiveMatch2DController
{
    private const int PowerPlayOvers = 6;

    /// <summary>Of the ball that is to be counted next.</summary>
    public LiveMatch2DAnimationData GetCurrentAnimationData()
    {
        ProcessCurrentTimeLine();
        var (match, ball) = (LiveMatchData, CurrentBall!);
        var (batting, bowling) = (match.GetBattingTeam(Inning), match.GetBowlingTeam(Inning));
        // In both innings the same.
        var (homeColor, awayColor) = TeamColors.Choose(match.HomeTeam.Club, match.AwayTeam.Club);
        var (battingColor, bowlingColor) = match.IsHomeTeamBatting(Inning) ? (homeColor, awayColor) : (awayColor, homeColor);
        var data = new LiveMatch2DAnimationData
        {
            liveMatchData = match, userClubId = match.UserClubID, timeLine = ball.Timeline, isPowerPlayMode = ball.Timeline.Over < PowerPlayOvers,
            bowlTeam = bowling, bowlTeamLineUp = PlaceFielders(), bowlTeamColor = bowlingColor,
            batsTeam = batting, batsTeamLineUp = Clone(CurrentBatsTeamLineUp), batsTeamColor = battingColor,
            bowler = CurrentBowler, wicketKeeper = CurrentWicketKeeper, batsManA = CurrentBatsManA, batsManB = CurrentBatsManB,
            randomSeed = match.matchData.ID.ToByteArray().Sum(static part => part / 16 + part % 16),
        };
        foreach (var action in BeforeDelivery(ball)) TellChange(action, data);
        foreach (var action in ball.Actions) TellOutcome(action, data);
        var lineUp = match.GetOrAddLiveOverData(ball.Timeline.Inning, ball.Timeline.Over).lineUpString;
        if (lineUp is not null) data.SetLineUpsString(lineUp, assignBatsmen: ball.Timeline.Ball == 1);
        return data;
    }

    private static void TellChange(LiveActionData action, LiveMatch2DAnimationData data)
    {
        switch (action.EventID)
        {
            case Event.ASSIGN_BATSMAN_A:
                data.assignBatsmanA = action.Actor;
                break;
            case Event.ASSIGN_BATSMAN_B:
                data.assignBatsmanB = action.Actor;
                break;
            case Event.ASSIGN_BOWLER:
                data.assignBowler = action.Actor;
                break;
            case Event.ASSIGN_WICKETKEEPER:
                data.assignWicketkeeper = action.Actor;
                break;
            case Event.PLAYER_OUT:
                (data.playerOut, data.playerIn) = (action.Actor, action.PlayerIn);
                break;
        }
    }

    private static void TellOutcome(LiveActionData action, LiveMatch2DAnimationData data)
    {
        switch (action.EventID)
        {
            case Event.BATSMAN_NOT_HIT_BALL:
                data.eventType = action.EventID;
                break;
            case Event.FILDER_CATCH_BALL_ON_GROUND:
                (data.eventType, data.catcher) = (action.EventID, action.Catcher);
                break;
            case Event.BATSMAN_DO_1_RUN or Event.BATSMAN_DO_2_RUN or Event.BATSMAN_DO_3_RUN:
                data.batsmanDoRun = action.Runs;
                break;
            case Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD:
                (data.eventType, data.batsmanDoRun) = (action.EventID, action.Runs);
                break;
            case var type when action.IsOut:
                (data.eventType, data.outActor, data.outMaker, data.batsmanDoRun) = (type, action.Actor, action.OutMaker, action.Runs);
                if (type is Event.BATSMAN_OUT_CAUGHT or Event.BATSMAN_OUT_RUN) data.catcher = action.OutMaker;
                break;
        }
    }
}

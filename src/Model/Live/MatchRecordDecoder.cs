/*
 * Builds the overs, balls and actions of a match in one pass over the recorded events. Each event
 * is filed under its innings, over and ball, and ReadAction turns its detail text into typed
 * fields. Line-ups, the side that bats first and the results are also set on the over or match at
 * once, while runs and wickets wait until LiveStats is given the balls. Overs and balls are kept
 * in order of first appearance and not sorted, so the events must come in play order.
 */
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>
/// Makes a match that can be played from what the server recorded. Records come from outside: what is unknown or cut off in an event is
/// left empty, and the rest of the match goes on.
/// </summary>
public static class MatchRecordDecoder
{
    /// <param name="userClub">From whose side the match is seen.</param>
    public static LiveMatchData ProcessMatchRecord(MatchData match, MatchRecord record, MatchReward? reward, Guid userClub)
    {
        var result = new LiveMatchData(match, record.HomeTeam, record.AwayTeam, userClub)
        {
            ManOfTheMatch = record.ManOfMatch, matchReward = reward ?? new MatchReward(),
        };
        var shown = record.SelectedEvents.ToHashSet();
        foreach (var happened in record.Events) ProcessMatchRecordEvent(happened, result, shown);
        return result;
    }

    private static void ProcessMatchRecordEvent(MatchRecordEvent happened, LiveMatchData result, HashSet<MatchTimeLine> shown)
    {
        // Leaves before an over or ball is created, so an unknown event adds no empty ball.
        if (!Enum.IsDefined(happened.EventType) || happened.EventType == Event.UNDEFIND) return;
        var over = result.GetOrAddLiveOverData(happened.Inning, happened.Over);
        var ball = over.GetOrAddLiveBallData(happened.Ball);
        ball.Show = shown.Contains(ball.Timeline);
        var action = ReadAction(happened);
        ball.Actions.Add(action);

        // These events stay in the ball's actions as well; here they also set what holds for the
        // whole over or match.
        if (action.EventID == Event.CURRENT_LINEUP) over.lineUpString = happened.eventRawDetail;
        else if (action.EventID == Event.TEAM_BATS_FIRST) result.HomeBatFirst = action.Actor == result.HomeTeam.Club.ID;
        else if (action.EventID == Event.TEAM_RESULT) ParseMatchResult(happened, result);
    }

    private static LiveActionData ReadAction(MatchRecordEvent happened)
    {
        // A missing detail becomes a single empty part, so the readers below find nothing instead
        // of failing.
        var detail = (happened.eventRawDetail ?? "").Split('|');
        var action = new LiveActionData(happened.EventType) { Actor = happened.MainActor };
        // The place of an id depends on the event. A run-out "batsman|fielder|bowler|2" gives
        // OutMaker from part 1, Bowler from part 2 and 2 runs, whereas a stumping has the bowler
        // in part 1. Bowled and leg before name the bowler in both roles.
        return happened.EventType switch
        {
            Event.ILLEGAL_BOWLED_BALL_ATK_EXTRA => action with { Runs = 1 },
            Event.BATSMAN_BATS => action with { Bowler = Id(0) },
            Event.PLAYER_OUT => action with { PlayerIn = Id(0) },
            Event.FILDER_CATCH_BALL_ON_GROUND => action with { Catcher = Id(0) },
            Event.BATSMAN_DO_0_RUN => Scored(0),
            Event.BATSMAN_DO_1_RUN => Scored(1),
            Event.BATSMAN_DO_2_RUN => Scored(2),
            Event.BATSMAN_DO_3_RUN => Scored(3),
            Event.BATSMAN_DO_MORE_THAN_3_RUN => Scored(Number(0)),
            Event.BALL_HIT_BOUNDARY => Scored(4),
            Event.BALL_OUT_OF_FIELD => Scored(6),
            Event.FIELDER_INJURIES or Event.BOWLER_INJURIES or Event.BATSMAN_INJURIES or Event.WICKETKEEPER_INJURIES => action with { PlayerIn = Id(1) },
            Event.BATSMAN_OUT_STUMPED => action with { Bowler = Id(1), OutMaker = Id(2) },
            Event.BATSMAN_OUT_RUN => action with { OutMaker = Id(1), Bowler = Id(2), Runs = Number(3) },
            Event.BATSMAN_OUT_CAUGHT => action with { OutMaker = Id(1), Bowler = Id(2) },
            Event.BATSMAN_OUT_BOWL or Event.BATSMAN_OUT_LBW => action with { OutMaker = Id(1), Bowler = Id(1) },
            _ => action,
        };

        // Part 0 matters only for more than 3 runs: "5|bowler|text" gives 5 runs, while the other
        // events bring a fixed number.
        LiveActionData Scored(int runs) => action with { Runs = runs, Bowler = Id(1), Achieved = Part(2) };

        string Part(int index) => detail.ElementAtOrDefault(index) ?? "";

        Guid Id(int index) => Guid.TryParse(Part(index), out var id) ? id : Guid.Empty;

        // Negative, unreadable or too large numbers all become 0, so a score can't be lowered by a
        // record.
        int Number(int index) => int.TryParse(Part(index), out var number) ? Math.Max(0, number) : 0;
    }

    private static void ParseMatchResult(MatchRecordEvent happened, LiveMatchData match)
    {
        // TryParse also accepts bare numbers that name no result, hence the second check; on
        // failure the side keeps the result it had.
        if (!Enum.TryParse<MatchRecordEvent.MatchResult>(happened.eventRawDetail, out var result) || !Enum.IsDefined(result)) return;
        var stats = happened.MainActor == match.HomeTeam.Club.ID ? match.Stats.HomeStats : match.Stats.AwayStats;
        // The cast goes by number, so both enums must give each result the same value.
        stats.Result = (Fixtures.MatchResult)result;
    }
}

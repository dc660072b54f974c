using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Server.Live;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Server.Reports;

/// <summary>Sums a match up: who did what, and which moments counted.</summary>
internal static class ReportWriter
{
    public static MatchReportData Write(PlayedMatch match)
    {
        var (story, log) = (MatchStory.Tell(match), match.Log);
        return new MatchReportData
        {
            matchID = match.ID,
            SeasonDay = match.Day,
            homeTeam = match.Home,
            awayTeam = match.Away,
            homeBatFirst = log.HomeBatsFirst,
            clubWinCoinToss = (log.HomeWonToss ? match.Home : match.Away).Club.ID,
            clubWinChoseBatFirst = log.HomeWonToss == log.HomeBatsFirst,
            manOfMatch = match.ManOfMatch,
            homeStats = Complete(story.Stats.HomeStats, match.Home),
            awayStats = Complete(story.Stats.AwayStats, match.Away),
            hilightData = [.. story.Balls.SelectMany(Choose)],
        };
    }

    /// <summary>Players who did nothing have figures too.</summary>
    private static LiveStats.TeamStats Complete(LiveStats.TeamStats stats, TeamData side)
    {
        foreach (var player in side.Squad.Players) stats.PlayersStats.TryAdd(player.ID, new LiveStats.PlayerStats());
        return stats;
    }

    private static IEnumerable<HilightNodeData> Choose(LiveBallData ball) => ball.Actions.Where(IsHighlight).Select(action => new HilightNodeData
    {
        inning = ball.Timeline.Inning,
        over = ball.Timeline.Over,
        ball = ball.Timeline.Ball,
        score = action.Runs,
        mainActor = action.Actor,
        eventType = action.EventID,
        additionalActors = GetOthers(action).Where(static other => other.Value != "").ToDictionary(),
    });

    private static bool IsHighlight(LiveActionData action) =>
        action.IsOut || action.IsInjury || action.Achieved != "" ||
        action.EventID is Event.TEAM_BATS_FIRST or Event.BALL_HIT_BOUNDARY or Event.BALL_OUT_OF_FIELD or Event.PLAYER_OUT;

    private static IEnumerable<(string Key, string Value)> GetOthers(LiveActionData action)
    {
        yield return ("{achieved}", action.Achieved);
        if (action.IsOut) yield return ("{outMaker}", $"{action.OutMaker}");
        if (action.IsOut && action.EventID != Event.BATSMAN_OUT_RUN) yield return ("{bowler}", $"{action.Bowler}");
        if (action.PlayerIn != Guid.Empty) yield return (action.IsInjury ? "{replacement}" : "{playerIn}", $"{action.PlayerIn}");
    }
}

using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using Quendrix.Server.Live;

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
            HomeAchievementProgress = match.Achievements.GetValueOrDefault(match.Home.Club.ID, []),
            AwayAchievementProgress = match.Achievements.GetValueOrDefault(match.Away.Club.ID, []),
            hilightData = [.. story.Balls.SelectMany(HilightNodeData.Of)],
        };
    }

    /// <summary>Players who did nothing have figures too.</summary>
    private static LiveStats.TeamStats Complete(LiveStats.TeamStats stats, TeamData side)
    {
        foreach (var player in side.Squad.Players) stats.PlayersStats.TryAdd(player.ID, new LiveStats.PlayerStats());
        return stats;
    }
}

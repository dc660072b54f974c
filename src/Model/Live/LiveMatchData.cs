using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Model.Live;

/// <summary>A match in overs, balls and actions, as it is played on the live page.</summary>
public sealed class LiveMatchData : IMatchReportDataProvider
{
    public LiveMatchData(MatchData match, TeamData home, TeamData away, Guid userClub)
    {
        (matchData, HomeTeam, AwayTeam, UserClubID) = (match, home, away, userClub);
        Stats = new LiveStats(this);
    }

    public MatchData matchData { get; }
    public Guid UserClubID { get; }
    public TeamData HomeTeam { get; }
    public TeamData AwayTeam { get; }
    public bool HomeBatFirst { get; set; } = true;
    public Guid ManOfTheMatch { get; init; }

    /// <summary>What the match brings the manager's club.</summary>
    public MatchReward matchReward { get; init; } = new();

    /// <summary>Both innings, in play order.</summary>
    public List<LiveOverData> Overs { get; } = [];

    /// <summary>Up to the ball that was counted last.</summary>
    public LiveStats Stats { get; }

    LiveStats.TeamStats IMatchReportDataProvider.HomeStats => Stats.HomeStats;

    LiveStats.TeamStats IMatchReportDataProvider.AwayStats => Stats.AwayStats;

    /// <summary>In play order. The first is the moment before the first delivery, with ball number 0.</summary>
    public IEnumerable<LiveBallData> Balls => Overs.SelectMany(static over => over.Balls);

    /// <summary>The match as it would stand had the first innings been as long as the second is now.</summary>
    public LiveStats GetStatsAfterAsManyBalls()
    {
        var (now, stats) = (Stats.CurrentTimeLine, new LiveStats(this));
        foreach (var ball in Balls.Where(ball => ball.Timeline <= now && ball.Timeline.BallsBowled <= now.BallsBowled)) stats.ProcessBallData(ball);
        return stats;
    }

    public LiveOverData GetOrAddLiveOverData(int inning, int over)
    {
        var timeline = new MatchTimeLine(inning, over, 0);
        if (Overs.FindLast(known => known.Timeline == timeline) is { } found) return found;
        Overs.Add(found = new LiveOverData(timeline));
        return found;
    }
}

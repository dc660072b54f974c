using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Reports;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>What both sides have done so far.</summary>
internal sealed class LiveStatisticsContent : ScrollView
{
    private readonly LiveMatchData match;
    private readonly BaseMatchStatisticContent statistics;

    public LiveStatisticsContent(LiveMatchData match)
    {
        this.match = match;
        Content = statistics = new BaseMatchStatisticContent(match.HomeTeam.Club, match.AwayTeam.Club);
    }

    /// <summary>A chase is compared with what the others had after as many balls.</summary>
    public void Refresh(bool isEnd)
    {
        var isChase = !isEnd && match.Stats.CurrentTimeLine.Inning > 1;
        var stats = isChase ? match.GetStatsAfterAsManyBalls() : match.Stats;
        statistics.Show(stats.HomeStats, stats.AwayStats);
        var (first, balls) = (match.GetBattingTeam(1), match.Stats.CurrentTimeLine.BallsBowled);
        var isPart = isChase && match.GetBattingStats(1).playTime.BallsBowled > balls;
        statistics.Note = isPart ? Localize("stats_after", first.Club.Name, MatchTexts.CountOvers(balls)) : "";
    }
}

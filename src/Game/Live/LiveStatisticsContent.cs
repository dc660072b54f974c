using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Reports;
using Quendrix.Model.Live;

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

    public void Refresh(bool isEnd) =>
        statistics.Show(match.Stats.HomeStats, match.Stats.AwayStats, isEnd || match.Stats.CurrentTimeLine.Inning < 2 ? null : match.HomeBatFirst);
}

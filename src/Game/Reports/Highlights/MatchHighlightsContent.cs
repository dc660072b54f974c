using Quendrix.Engine.Layout;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>What is worth telling of a match, innings beside innings.</summary>
public sealed class MatchHighlightsContent : Row
{
    private readonly HighlightsInnings[] innings;

    public MatchHighlightsContent(IMatchReportDataProvider match) : base(vertical: Align.Stretch)
    {
        Grow = 1;
        innings = [Add(new HighlightsInnings(match, 1)), Add(new HighlightsInnings(match, 2))];
    }

    /// <param name="followsNewest">The match is being played.</param>
    public void Show(IEnumerable<HilightNodeData> moments, bool followsNewest)
    {
        var byInning = moments.Where(static moment => moment.eventType != Event.TEAM_BATS_FIRST).ToLookup(static moment => moment.inning);
        for (var i = 0; i < innings.Length; i++) innings[i].Show([.. byInning[i + 1]], followsNewest);
    }
}

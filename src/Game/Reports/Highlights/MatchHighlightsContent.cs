/*
 * Sorts a match's moments by innings and hands them to two lists side by side. A note covers the
 * area below the heads while there is nothing to tell, and a button in the second head fades the
 * legend in and out. Show may be called again with a longer list as a match goes on.
 */
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>What is worth telling of a match, innings beside innings.</summary>
public sealed class MatchHighlightsContent : Row
{
    private const float LegendSeconds = 0.3f;

    private readonly HighlightsInnings[] innings;
    /// <summary>
    /// Out of the flow, so opening it doesn't narrow the two lists; it starts below their heads.
    /// </summary>
    private readonly HighlightsLegend legend = new()
    {
        InFlow = false, Active = false, Place = Place.TopRight(12, HighlightsInnings.HeadHeight, float.NaN, float.NaN),
    };

    private readonly EmptyNote nothingYet = new(Localize("no_highlights"))
    {
        InFlow = false, Place = Place.Inside(new Insets(0, HighlightsInnings.HeadHeight, 0, 0)),
    };

    public MatchHighlightsContent(IMatchReportDataProvider match) : base(vertical: Align.Stretch)
    {
        Grow = 1;
        innings =
        [
            Add(new HighlightsInnings(match, 1)),
            Add(new HighlightsInnings(match, 2, new IconButton("info", SwitchLegend, size: 48) { Weight = ButtonWeight.Outlined })),
        ];
        Add(nothingYet);
        Add(legend);
    }

    /// <param name="followsNewest">The match is being played.</param>
    public void Show(IEnumerable<HilightNodeData> moments, bool followsNewest)
    {
        // The record of who bats first is dropped here, so it neither gets a row nor keeps the
        // empty note away.
        var byInning = moments.Where(static moment => moment.eventType != Event.TEAM_BATS_FIRST).ToLookup(static moment => moment.inning);
        // Innings count from 1, the array from 0. A lookup gives an empty sequence for an unknown
        // key, so an innings that hasn't begun gets an empty list.
        for (var i = 0; i < innings.Length; i++) innings[i].Show([.. byInning[i + 1]], followsNewest);
        nothingYet.Active = byInning.Count == 0;
    }

    private void SwitchLegend()
    {
        var isOpening = !legend.Active;
        // It must be active during both fades to be seen; only the end of a closing one switches
        // it off.
        legend.Active = true;
        legend.Animate(LegendSeconds, progress => legend.Opacity = isOpening ? progress : 1 - progress,
            end: () => legend.Active = isOpening, property: nameof(Opacity));
    }
}

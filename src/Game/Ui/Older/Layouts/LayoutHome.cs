namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>The next match takes what is left above the last one and the season, which may begin below the edge.</summary>
internal sealed class LayoutHome : PageLayout
{
    private const float homeContent_maxsize = 760;
    private const float homeContent_minsize = 686;
    private const float matchPreview_bottom = 220;
    private const float margin = 28;
    private const float seasonWidth = 620;
    private const float reportHeight = 380;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        var preview = LayoutRatio.IsLessThenRatio16x9(width / height) ? homeContent_maxsize
            : Math.Max(homeContent_minsize, height - margin - matchPreview_bottom);
        var below = margin + preview + margin;
        yield return new("matchPreviewGroup", margin, margin, width - 2 * margin, preview);
        yield return new("matchReportGroup", margin, below, width - 3 * margin - seasonWidth, reportHeight);
        yield return new("seasonGroup", width - margin - seasonWidth, below, seasonWidth, reportHeight);
    }
}

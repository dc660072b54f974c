namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>What a low page shows side by side stands below each other on a high one.</summary>
internal sealed class LayoutAllianceOverview : PageLayout
{
    private const float iPadHeight = 1033.812f;
    private const float heightMin = 627.0069f;
    private const float heightMax = 849.998f;

    /// <summary>How far the page is from its lowest form to its highest; null on a tablet, which has one of its own.</summary>
    public static float? ValueAt(float height) =>
        height >= iPadHeight ? null : Math.Clamp((height - heightMin) / (heightMax - heightMin), 0, 1);

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        if (ValueAt(height) is { } value)
        {
            var (share, rows) = (width * 0.45f, float.Lerp(600, 820, value));
            yield return new("infoGroup", 0, 0, share, rows);
            yield return new("recruitmentGroup", share, 0, width - share, rows);
        }
        else
        {
            yield return new("infoGroup", 0, 0, width, 560);
            yield return new("recruitmentGroup", 0, 560, width, height - 560);
        }
    }
}

namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>Goes from a size for tablets to one for phones.</summary>
internal sealed class LayoutNewyearPopup : PageLayout
{
    private const float iphone_ratio = 2.164251f;
    private const float titleHeight = 140;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        var (popupWidth, popupHeight) = SizeOn(width / height);
        var frame = LayoutGroup.InMiddle("obj_frame", popupWidth, popupHeight, width, height);
        yield return frame;
        yield return frame with { Name = "obj_title", Height = titleHeight };
    }

    /// <param name="ratio">Of the screen.</param>
    public static (float Width, float Height) SizeOn(float ratio)
    {
        var current_t = (Math.Clamp(ratio, LayoutRatio.Ratio_min, iphone_ratio) - LayoutRatio.Ratio_min) / (iphone_ratio - LayoutRatio.Ratio_min);
        return (float.Lerp(1544, 1245, current_t), float.Lerp(1214, 765, current_t));
    }
}

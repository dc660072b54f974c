namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>As high as its rows, as long as there is room.</summary>
internal sealed class LayoutNodeListPopup : PageLayout
{
    private const float fix_content_height = 760;
    private const float min_tableContent_height = 95;
    private const float padding = 10;
    private const float popupWidth = 1300;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        yield return LayoutGroup.InMiddle("container", popupWidth, Math.Min(fix_content_height + min_tableContent_height, height - 2 * padding), width, height);
    }
}

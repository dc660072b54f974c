namespace Quendrix.Game.Ui.Older.Layouts;

internal sealed class LayoutPopup : PageLayout
{
    private const float max_height = 840;
    private const float padding = 10;
    private const float popupWidth = 1300;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        yield return LayoutGroup.InMiddle("container", popupWidth, Math.Min(max_height, height - 2 * padding), width, height);
    }
}

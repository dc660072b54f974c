namespace Quendrix.Game.Ui.Older.Layouts;

internal sealed class LayoutAgency : PageLayout
{
    private const float min_promotingGroup_height = 869;
    private const float promotingWidth = 560;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        yield return new("tableContainer", 0, 0, width - promotingWidth, height);
        yield return new("promotingGroup", width - promotingWidth, 4, promotingWidth, Math.Min(min_promotingGroup_height, height) - 2);
    }
}

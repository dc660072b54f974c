namespace Quendrix.Game.Ui.Older.Layouts;

internal sealed class LayoutCup : PageLayout
{
    private const float max_height = 840;
    private const float offset_height = 2;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        yield return new("container", 0, 0, width, height < max_height ? height + offset_height : max_height);
    }
}

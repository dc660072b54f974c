namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>The tactics don't grow with a high page, and the field moves to the middle of a table that does.</summary>
internal sealed class LayoutSquad : PageLayout
{
    private const float min_height = 877;
    private const float formationHeight = 640;
    private const float formationWidth = 460;
    private const float tableShare = 0.55f;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        var isLess16x9 = LayoutRatio.IsLessThenRatio16x9(width / height);
        var (table, tactic) = (width * tableShare, isLess16x9 ? min_height : height);
        var posy = isLess16x9 && height > 1.5f * formationHeight ? height / 2 - formationHeight / 2 - 16 : 0;
        yield return new("tablePage", 0, 0, table, height);
        yield return new("tacticPage", table, 0, width - table, tactic);
        yield return new("formation_container", (table + width - formationWidth) / 2, posy, formationWidth, formationHeight);
    }
}

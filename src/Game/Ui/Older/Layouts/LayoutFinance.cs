namespace Quendrix.Game.Ui.Older.Layouts;

/// <summary>All four pages of the finances are as high as the overview.</summary>
internal sealed class LayoutFinance : PageLayout
{
    private const float min_height = 870;

    public override IEnumerable<LayoutGroup> UpdateLayout(float width, float height)
    {
        string[] contents = ["overviewContent", "tvRightContent", "sponserContent", "ticketBonusContent"];
        var column = width / contents.Length;
        return contents.Select((name, i) => new LayoutGroup(name, i * column, 0, column, height < min_height ? height - 4 : min_height));
    }
}

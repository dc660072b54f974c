using Quendrix.Game.Home.Blocks;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home;

partial class HomePage
{
    /// <summary>The right column has long texts, so it gets less narrow in a narrow window than the left one.</summary>
    private const float RightWidth = 310;
    private const float RightShare = 0.27f;

    private readonly HomeMatchPreviewContent matchPreviewContent = new() { Width = 0, Grow = 1 };
    private readonly HomeMatchReportContent matchReportContent = new() { Width = RightWidth, Grow = RightShare };
    private readonly HomeSeasonContent seasonContent = new() { Width = 0, Grow = 1 };

    private void LayOut() => Add(new PageCards([(600, 2), (284, 3)], highRows: [(600, 1), (520, 1), (320, 3)])
    {
        Children =
        [
            matchPreviewContent, matchReportContent,
            seasonContent, new SpecialOfferPackTags { Width = 0, Grow = 0.5f }, new HomeCup { Width = RightWidth, Grow = RightShare },
        ],
    });
}

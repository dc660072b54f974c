using Quendrix.Engine.Layout;
using Quendrix.Game.Home.Blocks;
using Quendrix.Game.Shops;

namespace Quendrix.Game.Home;

partial class HomePage
{
    /// <summary>The right column has long texts, so it gets less narrow in a narrow window than the left one.</summary>
    private const float RightWidth = 310;
    private const float RightShare = 0.27f;

    private readonly HomeMatchPreviewContent matchPreviewContent = new() { Width = 0, Grow = 1 };
    private readonly HomeMatchReportContent matchReportContent = new() { Width = RightWidth, Grow = RightShare };
    private readonly HomeSeasonContent seasonContent = new() { Width = 0, Grow = 1 };

    private void LayOut() => Add(new Column(28)
    {
        Place = Place.Inside(Room),
        Children =
        [
            new Row(28, vertical: Align.Stretch) { Height = 600, Children = [matchPreviewContent, matchReportContent] },
            new Row(28, vertical: Align.Stretch) { Height = 284, Children = [seasonContent, new SpecialOfferPackTags { Width = 0, Grow = 0.5f }, new HomeCup { Width = RightWidth, Grow = RightShare }] },
        ],
    });
}

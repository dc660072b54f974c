using Quendrix.Engine.Layout;
using Quendrix.Game.Home.Blocks;

namespace Quendrix.Game.Home;

partial class HomePage
{
    private const float WideShare = 1180;
    private const float NarrowShare = 648;

    private readonly HomeMatchPreviewContent matchPreviewContent = new() { Width = 0, Grow = WideShare };
    private readonly HomeMatchReportContent matchReportContent = new() { Width = 0, Grow = NarrowShare };
    private readonly HomeSeasonContent seasonContent = new() { Width = 0, Grow = WideShare };

    private void LayOut() => Add(new Column(28)
    {
        Place = Place.Inside(new Insets(32, 140, 32, 28)),
        Children =
        [
            new Row(28, vertical: Align.Stretch) { Height = 600, Children = [matchPreviewContent, matchReportContent] },
            new Row(28, vertical: Align.Stretch) { Height = 284, Children = [seasonContent, new HomeCup { Width = 0, Grow = NarrowShare }] },
        ],
    });
}

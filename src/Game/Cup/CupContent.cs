using Quendrix.Engine.Layout;
using Quendrix.Game.Cup.Board;
using Quendrix.Game.Cup.Lobby;
using Quendrix.Game.Squad;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Cup;

/// <summary>The match that one can start at any time: cups, and what winning in them brings.</summary>
[Page(Page.Cup)]
public sealed class CupContent : BaseContentCanvas
{
    public CupContent()
    {
        HighestHeight = float.PositiveInfinity;
        var newFeedContent = new NewsFeedContent { Width = 0, Grow = 620 };
        var cupDailyRewardContent = new CupDailyRewardsContent { FeedChanged = newFeedContent.LoadData, Grow = 1 };
        var cupMatchesUI = new CupMatchesUI
        {
            Width = 0, Grow = 1,
            Loaded = reply =>
            {
                newFeedContent.LoadData(reply.Feed);
                cupDailyRewardContent.OnCupLiveMatchFinish();
            },
        };
        Add(new PageCards([(424, 1), (460, 2)], highRows: [(424, 1), (460, 1), (640, 1)])
        {
            Children =
            [
                cupMatchesUI,
                new Column(20)
                {
                    Width = 0, Grow = 1208,
                    Children = [cupDailyRewardContent, new Card { Height = 84, Padding = new Insets(28, 12), Body = [new PreparationGroup { Grow = 1 }] }],
                },
                newFeedContent,
            ],
        });
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>The club's cabinet, and beside it what can be added to it.</summary>
internal sealed class CabinetContent : Element, IShowsModel
{
    private readonly ClubShelf clubShelf = new(static () => IPageMenu.Current!.OpenPage(Page.Club, ClubPage.Inventory)) { Width = 0, Grow = 1 };

    public CabinetContent() => Add(new PageCards([(912, 2)], highRows: [(1000, 1), (840, 1)])
    {
        Children =
        [
            clubShelf,
            new Column(28)
            {
                Width = 250, Grow = 0.33f,
                Children =
                [
                    new GiftCard { Height = 300 },
                    new Row(28, vertical: Align.Stretch)
                    {
                        Height = 0, Grow = 1, Children = [new DesignCard(Collection.Emblems), new DesignCard(Collection.Jerseys)],
                    },
                    new AchievementCard { Height = 240 },
                ],
            },
        ],
    });

    public void ShowModel() => clubShelf.Show(ShelfContents.OfOwnClub());
}

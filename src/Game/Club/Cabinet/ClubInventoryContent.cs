using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club wears, what else it owns, gifts that wait, and what it could have.</summary>
internal sealed class ClubInventoryContent : Element, IShowsModel, IEachFrame
{
    private readonly InventorySection gifts = new(Localize("gifts"), more: null);
    private readonly InventorySection jerseys = new(Localize("jerseys"), static () => OpenShop("jerseys"));
    private readonly InventorySection emblems = new(Localize("emblem"), static () => OpenShop("emblem"));
    private int columns;

    public ClubInventoryContent() => Add(new PageCards([(912, 2)], highRows: [(780, 1), (920, 1)])
    {
        Children =
        [
            new Wardrobe { Width = 220, Grow = 0.3f },
            new Column(28)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new NextGift(),
                    new Card
                    {
                        Height = 0, Grow = 1,
                        Body = [new ScrollView { Height = 0, Grow = 1, Content = new Column(18, new Insets(28, 20)) { Children = [gifts, jerseys, emblems] } }],
                    },
                ],
            },
        ],
    });

    /// <summary>What the store has fills up the last row.</summary>
    public void EachFrame(float seconds)
    {
        if (columns != jerseys.Columns) ShowModel();
    }

    public void ShowModel()
    {
        columns = jerseys.Columns;
        var waiting = GiftBox.All.ToList();
        gifts.Active = waiting.Count > 0;
        gifts.Show(waiting.Count, [.. waiting.Select(static gift => InventoryTiles.OfGift(gift.Gift, gift.Item))]);
        Show(jerseys, Collection.Jerseys);
        Show(emblems, Collection.Emblems);
    }

    private void Show(InventorySection section, Collection collection)
    {
        var owned = collection.Owned.SelectMany(item => InventoryTiles.OfOwned(collection, item)).ToList();
        var free = (columns - owned.Count % columns) % columns;
        var offers = collection.OnSale.Where(item => collection.CountOwned(item) == 0).Take(free);
        section.Show(owned.Count, [.. owned, .. offers.Select(item => InventoryTiles.OfOffer(collection, item))]);
    }

    private static void OpenShop(string tab) => WayBack.OpenPage(Page.ClubShop, tab, Localize("back_to_club_inventory"),
        static () => IPageMenu.Current!.OpenPage(Page.Club, ClubPage.Inventory));
}

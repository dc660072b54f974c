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
    private const float Margin = 16;
    private const float Spacing = 18;

    private readonly InventorySection gifts = new(Localize("gifts"), more: null);
    private readonly InventorySection jerseys = new(Localize("jerseys"), static () => OpenShop("jerseys"));
    private readonly InventorySection emblems = new(Localize("emblem"), static () => OpenShop("emblem"));
    private readonly ScrollView view;
    private (int Columns, int Rows) fitting;

    public ClubInventoryContent()
    {
        view = new ScrollView { Height = 0, Grow = 1, Content = new Column(Spacing, new Insets(28, Margin)) { Children = [gifts, jerseys, emblems] } };
        Add(new PageCards([(912, 2)], highRows: [(760, 1), (1300, 1)])
        {
            Children =
            [
                new Wardrobe { Width = 220, Grow = 0.3f },
                new Column(28) { Width = 0, Grow = 1, Children = [new NextGift(), new Card { Height = 0, Grow = 1, Body = [view] }] },
            ],
        });
    }

    /// <summary>For jerseys and emblems, while there are no gifts.</summary>
    private (int Columns, int Rows) Fitting => (jerseys.Columns, InventorySection.RowsIn((view.ActualSize.Y - 2 * Margin - Spacing) / 2));

    public void EachFrame(float seconds)
    {
        if (fitting != Fitting) ShowModel();
    }

    public void ShowModel()
    {
        fitting = Fitting;
        var waiting = GiftBox.All.ToList();
        gifts.Active = waiting.Count > 0;
        gifts.Show(waiting.Count, [.. waiting.Select(static gift => InventoryTiles.OfGift(gift.Gift, gift.Item))]);
        Show(jerseys, Collection.Jerseys);
        Show(emblems, Collection.Emblems);
    }

    /// <summary>What the store has fills up the rows.</summary>
    private void Show(InventorySection section, Collection collection)
    {
        var owned = collection.Owned.SelectMany(item => InventoryTiles.OfOwned(collection, item)).ToList();
        var rows = Math.Max(fitting.Rows, (owned.Count + fitting.Columns - 1) / fitting.Columns);
        var offers = collection.OnSale.Where(item => collection.CountOwned(item) == 0).Take(rows * fitting.Columns - owned.Count);
        section.Show(owned.Count, [.. owned, .. offers.Select(item => InventoryTiles.OfOffer(collection, item))]);
    }

    private static void OpenShop(string tab) => WayBack.OpenPage(Page.ClubShop, tab, Localize("back_to_club_inventory"),
        static () => IPageMenu.Current!.OpenPage(Page.Club, ClubPage.Inventory));
}

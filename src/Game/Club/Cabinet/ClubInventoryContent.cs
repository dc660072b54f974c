using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>What the club owns: gifts that wait, jerseys and emblems.</summary>
internal sealed class ClubInventoryContent : Element, IShowsModel
{
    private const int GiftTab = 0;
    private const int JerseyTab = 1;

    /// <summary>In the first row, where it is seen however much there is.</summary>
    private const int PlaceOfShop = 5;

    private readonly Element grid = new() { Flow = new GridFlow { Cell = ClubShopItemNode.Cell, Spacing = 20, Padding = new Insets(28) } };
    private readonly Tabs tabs = new(Localize("gifts"), Localize("jerseys"), Localize("emblem"));

    public ClubInventoryContent()
    {
        tabs.Changed.Add(_ => Fill());
        Add(new Card
        {
            Place = Place.Inside(BaseContentCanvas.Room),
            Body = [tabs, new Panel { Grow = 1, Fill = Showcase.Felt, Children = [new ScrollView { Place = Place.Fill, Content = grid }] }],
        });
    }

    private Collection Chosen => tabs.Chosen == JerseyTab ? Collection.Jerseys : Collection.Emblems;

    public void ShowModel()
    {
        tabs.SetOpen(GiftTab, GiftBox.HasSome);
        Fill();
    }

    protected override void OnShown()
    {
        tabs.SetOpen(GiftTab, GiftBox.HasSome);
        tabs.Chosen = GiftBox.HasSome ? GiftTab : JerseyTab;
        base.OnShown();
    }

    private void Fill()
    {
        grid.DestroyChildren();
        var tiles = tabs.Chosen == GiftTab ? GiftBox.All.Select(MakeGift).ToList() : [.. Chosen.Owned.SelectMany(MakeTiles)];
        if (tabs.Chosen != GiftTab) tiles.Insert(Math.Min(tiles.Count, PlaceOfShop), MakeWayToShop());
        foreach (var tile in tiles) grid.Add(tile);
    }

    private static ClubShopItemNode MakeGift((Guid Gift, ClubItemData Item) waiting) => new(waiting.Item, () => GiftBox.Open(waiting.Gift, waiting.Item),
        new Label { Text = Localize("open_gift"), Style = Lettering.Strong with { Size = 23, Color = Ink.Green } });

    /// <summary>One for each that the club has. Of several that are alike it wears the first.</summary>
    private IEnumerable<ClubShopItemNode> MakeTiles(ClubItemData item)
    {
        var collection = Chosen;
        for (var i = 0; i < item.Owned; i++)
        {
            var isWorn = i == 0 && item.ID == collection.ActiveID;
            yield return new ClubShopItemNode(item, () => collection.ShowOwned(item, isWorn), MakeFoot(isWorn)) { IsMarked = isWorn };
        }
    }

    private static Label MakeFoot(bool isWorn) =>
        new() { Text = isWorn ? Localize("in_use") : "", Style = Lettering.Strong with { Size = 22, Color = Ink.Green } };

    private ClubShopItemNode MakeWayToShop() =>
        new(Stage.Current.Services.Sprites[Page.ClubShop], Localize("goto_clubshop"), OpenShop, new Element());

    private void OpenShop() => WayBack.OpenPage(Page.ClubShop, tabs.Chosen == JerseyTab ? "jerseys" : "emblem", Localize("back_to_club_inventory"),
        static () => IPageMenu.Current!.OpenPage(Page.Club, ClubPage.Inventory));
}

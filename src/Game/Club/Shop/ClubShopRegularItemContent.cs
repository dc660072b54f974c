/*
 * Fills a scrolling grid for one Collection, emblems or jerseys. ShowModel builds it anew: first
 * the tile that opens the editor, then one for each item on sale. A press on the latter shows the
 * offer, where the buying is done.
 */
using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Shop;

/// <summary>Emblems or jerseys to buy: ready-made ones, and one that the manager designs.</summary>
internal sealed class ClubShopRegularItemContent : ScrollView, IShowsModel
{
    private readonly Collection collection;
    private readonly Element grid = new()
    {
        Flow = new GridFlow { Cell = ClubShopItemNode.Cell, Spacing = 20, Padding = new Insets(28), Horizontal = Align.Stretch },
    };

    public ClubShopRegularItemContent(Collection collection)
    {
        this.collection = collection;
        Content = grid;
    }

    public void ShowModel()
    {
        // Old tiles go first, so that repeated calls leave no doubles and prices, counts, locks
        // and the mark are read afresh.
        grid.DestroyChildren();
        grid.Add(MakeDesignTile());
        foreach (var item in collection.OnSale) grid.Add(MakeTile(item));
    }

    /// <summary>
    /// Level 1 with 5 needed gives "1/5"; level 5 gives an empty text, for which the tile adds no
    /// cover.
    /// </summary>
    private static string FindLock(ClubItemData item) =>
        UserManager.Instance.ClubData!.ManagerLevel is var level && level < item.ManagerLevelToUnlock ? $"{level}/{item.ManagerLevelToUnlock}" : "";

    /// <summary>
    /// Belongs to no item, so it has no tag, lock or mark. The note in its foot is empty once the
    /// club has a design of its own.
    /// </summary>
    private ClubShopItemNode MakeDesignTile() => new(Stage.Current.Services.Sprites["design"], Localize($"{collection.Key}_design"),
        () => ItemEditorPopup.Open(collection),
        new Label { Text = collection.HasOwnDesign ? "" : Localize("first_one_free"), Style = Lettering.Strong with { Size = 22, Color = Ink.Green } });

    private ClubShopItemNode MakeTile(ClubItemData item) => new(item, () => collection.ShowOffer(item), MakeFoot(item))
    {
        Lock = FindLock(item), IsMarked = item.ID == collection.ActiveID,
    };

    /// <summary>
    /// The count is hidden at 0, which leaves the price alone in the row.
    /// </summary>
    private Row MakeFoot(ClubItemData item) => new(14)
    {
        Children =
        [
            new Amount(IconType.Token, item.TokenPrice),
            new Label { Text = Localize("owned_count", collection.CountOwned(item)), Active = collection.CountOwned(item) > 0, Style = Lettering.Small },
        ],
    };
}

using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Makes the tiles of the inventory.</summary>
internal static class InventoryTiles
{
    public static InventoryTile OfGift(Guid gift, ClubItemData item)
    {
        var gold = ButtonWeight.Gold;
        return new InventoryTile(item, Open, new TileFoot(gold.Look.Fill, [TileFoot.Text(Localize("open_gift"), gold.TextColor)], Open));

        void Open() => GiftBox.Open(gift, item);
    }

    /// <summary>One for each that the club has. Of several that are alike it wears the first.</summary>
    public static IEnumerable<InventoryTile> OfOwned(Collection collection, ClubItemData item)
    {
        for (var i = 0; i < item.Owned; i++)
        {
            var isWorn = i == 0 && item.ID == collection.ActiveID;
            var foot = isWorn ? WornFoot() : WearFoot(collection, item);
            yield return new InventoryTile(item, () => collection.ShowOwned(item, isWorn), foot) { IsWorn = isWorn };
        }
    }

    public static InventoryTile OfOffer(Collection collection, ClubItemData item) =>
        new(item, () => collection.ShowOffer(item), new TileFoot(Fill.None, [new Amount(UIManager.IconType.Token, item.TokenPrice)])) { IsForSale = true };

    private static TileFoot WornFoot() => new(Surface.Green,
    [
        new Image { Width = 26, Height = 26, SpriteName = "check", CatchesPointer = false }, TileFoot.Text(Localize("in_use"), Ink.White),
    ]);

    /// <summary>Another one of what is worn can only go.</summary>
    private static TileFoot WearFoot(Collection collection, ClubItemData item) => item.ID == collection.ActiveID
        ? new TileFoot(Fill.None, [TileFoot.Text(Localize(collection.GetSellingPrice(item) > 0 ? "sell" : "remove"), Ink.Green)])
        : new TileFoot(Fill.None, [TileFoot.Text(Localize($"{collection.Key}_wear"), Ink.Green)], () => collection.Wear(item, () =>
            IPageMenu.Current?.ShowBackDropPopup(Localize($"{collection.Key}_selected"))));
}

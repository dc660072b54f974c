/*
 * Opens the gift popup from the list of older forms, with a waiting gift or, failing that, a
 * jersey from the catalogue.
 */
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Club.Older;

internal sealed class InventoryClaimGiftForm : IOlderForm
{
    public string Name => "Club: a gift";

    /// <summary>One that waits; else one that nobody gives, to look at.</summary>
    public void Open()
    {
        var giver = UserManager.Instance.ClubData!.GetClubInfoData();
        // Without a gift the pattern finds no Item, so the second popup is shown, and accepting
        // there does nothing.
        UIManager.inst!.Show(GiftBox.All.FirstOrDefault() is { Item: { } item } gift
            ? new InventoryClaimGiftPopup(item, giver, () => GiftBox.Open(gift.Gift, item))
            : new InventoryClaimGiftPopup(Collection.Jerseys.Catalogue.First(), giver, static () => { }));
    }
}

/*
 * Shows an owned item and offers to wear it, sell it or throw it away. The buttons lead to Wear,
 * Sell or Remove, the latter two after a popup that asks first. These hand the change to the
 * item's Collection, and its callback calls Finish, so the popup stays open until the server has
 * agreed.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Items;

/// <summary>What can be done with an emblem or a jersey that the club owns.</summary>
public abstract class SelectItemPopup : BasePopup
{
    private readonly ClubItemData item;

    /// <param name="isWorn">Of several that are alike the club wears one; the others can go.</param>
    private protected SelectItemPopup(ClubItemData item, bool isWorn)
    {
        // Has to come first, because Collection and Price read this field while the frame is
        // built.
        this.item = item;
        // A worn item has an empty foot. A spare copy of the worn one has the same ID, so it can
        // go but has no button to wear it.
        Frame = new PopupFrame(Collection.NameOf(item), width: 720)
        {
            Body =
            [
                new ItemStage(item),
                new Label
                {
                    Text = Localize($"{Collection.Key}_worn_now"), Active = isWorn, Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true,
                    TextAlign = Align.Center,
                },
            ],
            Foot = isWorn ? [] :
            [
                MakeGoodbye(), new Gap(), new TextButton(Localize($"{Collection.Key}_wear"), Wear) { Active = item.ID != Collection.ActiveID },
            ],
        };
    }

    private Collection Collection => Collection.Of(item);

    private int Price => Collection.GetSellingPrice(item);

    /// <summary>
    /// The price is 0 for free items and those of club fame, else 1. So 0 leads to removing and 1
    /// to selling; both end in GiveUp.
    /// </summary>
    private TextButton MakeGoodbye() => Price > 0
        ? new TextButton(Localize("sell"), () => UIManager.inst!.Show(new SellPopup(Price, Sell)))
        {
            Weight = ButtonWeight.Outlined, Cost = new Amount(IconType.Token, Price),
        }
        : new TextButton(Localize("remove"), () => UIManager.inst!.Show(new RemovePopup(Remove))) { Weight = ButtonWeight.Outlined, Icon = "remove" };

    private void Wear() => Collection.Wear(item, () => Finish(Localize($"{Collection.Key}_selected")));

    private void Remove() => Collection.GiveUp(item, () => Finish(Localize($"{Collection.Key}_removed")));

    private void Sell()
    {
        // Read before the request, as the price depends on club data that may have changed when
        // the answer comes.
        var price = Price;
        Collection.GiveUp(item, () =>
        {
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            // The tokens fly from this popup's Content, so this comes before Finish dismisses it.
            UIManager.inst.SetFlyObject(IconType.Token, Content, price);
            Finish(Localize($"{Collection.Key}_sold"));
        });
    }

    private void Finish(string lastWord)
    {
        Dismiss();
        IPageMenu.Current?.ShowBackDropPopup(lastWord);
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Items;

/// <summary>Offers an emblem or a jersey. What is bought is worn at once.</summary>
public abstract class BuyItemPopup : BasePopup
{
    private readonly ClubItemData item;
    private readonly Action? bought;

    /// <param name="bought">Runs before the new one is celebrated.</param>
    private protected BuyItemPopup(ClubItemData item, Action? bought)
    {
        (this.item, this.bought) = (item, bought);
        Frame = new PopupFrame(Collection.NameOf(item), width: 720)
        {
            Body =
            [
                new ItemStage(item),
                new Label { Text = Describe(), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center },
            ],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, MakeBuyButton()],
        };
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private Collection Collection => Collection.Of(item);

    private bool NeedsLevel => Club.ManagerLevel < item.ManagerLevelToUnlock;

    private bool NeedsFame => !item.IsLocked(Club.LastUnlockedFame);

    private TextButton MakeBuyButton() => item.TokenPrice > 0
        ? new TextButton(Localize("buy"), Buy) { Cost = new Amount(IconType.Token, item.TokenPrice) }
        : new TextButton(Localize("take_for_free"), Buy) { Weight = ButtonWeight.Gold };

    private string Describe()
    {
        if (item.IsPreset && Collection.CountOwned(item) is > 0 and var owned) return Localize("owned_already", owned);
        if (NeedsFame) return Localize("needs_fame", item.FameToUnlock, UserManager.Instance.SquadData.ClubFame);
        return NeedsLevel ? Localize("needs_manager_level", Club.ManagerLevel, item.ManagerLevelToUnlock) : Localize($"{Collection.Key}_worn_at_once");
    }

    private void Buy()
    {
        if (NeedsFame) UIManager.inst!.ShowNotification(Localize("how_to_get_fame"));
        else if (NeedsLevel) UIManager.inst!.ShowNotification(Localize("how_to_get_level"));
        else if (Purse.CheckTokens(item.TokenPrice)) Collection.Buy(item, Celebrate);
    }

    private void Celebrate()
    {
        Dismiss();
        bought?.Invoke();
        Collection.Celebrate(item, isGift: false);
    }
}

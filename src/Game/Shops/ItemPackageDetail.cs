using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Motion;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>A pack for tokens. Its back asks once more before it is bought.</summary>
internal sealed class ItemPackageDetail : Panel
{
    private readonly InAppPackage package;
    private readonly ItemPackPopup popup;
    private readonly decimal amount;
    private readonly Column front;
    private readonly Column back;
    private readonly TextButton confirmButton;
    private Tween? turn;

    /// <param name="size">Its place among the packs of its kind, from 1.</param>
    public ItemPackageDetail(InAppPackage package, int size, ItemPackPopup popup)
    {
        (this.package, this.popup) = (package, popup);
        amount = DataManager.Instance.InAppItemSettings.GetAmount(package, DataManager.Instance.OwnBaseMoney);
        var text = Type.Format(amount);
        (Width, Grow, Height, Fill, Radius, BorderColor, BorderWidth) = (0, 1, 312, Surface.Head, 20, Surface.Line, 2);
        front = new Column(8, new Insets(20), Align.Center, Align.Center)
        {
            Place = Place.Fill,
            Children =
            [
                new PackPicture(Type, size),
                new Label { Text = text, Style = Lettering.Title },
                new TextButton(click: Turn)
                {
                    Name = package.PackageName, Width = 180, Weight = ButtonWeight.Gold, Cost = new Amount(IconType.Token, package.Cost),
                },
            ],
        };
        back = new Column(16, new Insets(20), Align.Center)
        {
            Place = Place.Fill, Active = false,
            Children =
            [
                new Label { Text = Localize("iap_confirmation", text, package.Cost), Style = Lettering.Strong, Wraps = true, TextAlign = Align.Center },
                confirmButton = new TextButton(Localize("confirm"), PurchasePackage) { Weight = ButtonWeight.Gold },
                new TextButton(Localize("cancel"), Cancel) { Weight = ButtonWeight.Outlined },
            ],
        };
        Children = [front, back];
    }

    private IconType Type => IconOf(package.ItemType);

    /// <summary>A manager who looks at other packs has decided against it.</summary>
    public void TurnBack()
    {
        turn?.Complete();
        if (back.Active) Cancel();
    }

    private void Turn() => turn = CardFlip.Flip(this, front, back);

    private void Cancel()
    {
        Turn();
        if (!popup.HasAlreadyPurchasedItemWhileActive) PackReports.ItemsSelectedAndNotBuy(package);
    }

    private void PurchasePackage()
    {
        if (!Purse.CheckTokens(package.Cost)) return;
        confirmButton.Interactable = false;
        var (had, tokens) = (Purse.Count(Type), (int)Purse.Count(IconType.Token));
        NetworkController.Instance.PurchasePackage(package.PackageName).WithLoader().Always(() => confirmButton.Interactable = true).Then(_ =>
        {
            popup.HasAlreadyPurchasedItemWhileActive = true;
            PackReports.ItemsPurchased(package, had, tokens);
            SoundManager.Instance.Play("chaching");
            inst!.RewardCounters?.StartUpdatingItemsAmount();
            inst.RewardCounters?.Refresh(IconType.Token);
            inst.SetFlyObject(Type, this, amount, GetProperFlyingObjectAmount((int)amount));
            if (popup.IsOpen) popup.Dismiss();
        });
    }
}

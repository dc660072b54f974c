using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Shops;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>What is in a special pack, what it costs and how long it can be had.</summary>
internal sealed class SpecialPacksContent : Column, IEachFrame
{
    private readonly SpecialOffer offer;
    private readonly SpecialPacksPopup popup;
    private readonly Row contents;
    private readonly TextButton buyButton;
    private bool isBuying;

    public SpecialPacksContent(SpecialOffer offer, SpecialPacksPopup popup)
    {
        (this.offer, this.popup) = (offer, popup);
        buyButton = offer.Price > 0
            ? new TextButton(Localize("buy"), Buy) { Weight = ButtonWeight.Gold, Cost = new Amount(IconType.Token, offer.Price) }
            : new TextButton(Localize("claim"), Buy) { Weight = ButtonWeight.Gold };
        contents = new Row(20, new Insets(36, 32)) { Children = [.. offer.Pack.GetGoods().ByKind().Select(static item => MakeItem(item.Type, item.Amount))] };
        Children = [MakeBanner(), contents, MakeFoot()];
    }

    public void EachFrame(float seconds) => buyButton.Interactable = !isBuying && !offer.Pack.IsExpired(DataManager.Instance.ServerTime);

    private Panel MakeBanner() => new()
    {
        Fill = offer.Asset.Ground, Height = 210, Flow = new RowFlow { Spacing = 32, Padding = new Insets(44, 0) },
        Children =
        [
            new Image { Width = 140, Height = 140, SpriteName = offer.Asset.Picture },
            new Column(8)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = offer.Asset.Detail, Style = Lettering.Page with { LineHeight = 0.85f }, Wraps = true },
                    new PackCountdown(offer.Pack) { Style = Lettering.Body with { Color = Ink.White } },
                ],
            },
            new PercentOffBadge(offer, size: 72),
        ],
    };

    private Panel MakeFoot() => new()
    {
        Fill = Surface.Foot, Height = 108, Flow = new RowFlow { Spacing = 24, Padding = new Insets(36, 0) },
        Children =
        [
            new Label { Text = Localize("avaliable_x_per_y", offer.Available, offer.Pack.BuyLimit), Style = Lettering.Body with { Color = Ink.Soft } },
            new Gap(),
            new Label
            {
                Text = Localize("pack_instead_of", offer.OrdinaryPrice), Style = Lettering.Body with { Color = Ink.Soft },
                Active = offer.PercentOff > 0,
            },
            buyButton,
        ],
    };

    private static Panel MakeItem(IconType type, decimal amount) => new()
    {
        Width = 0, Grow = 1, Fill = Surface.Head, Radius = 20, BorderColor = Surface.Line, BorderWidth = 2,
        Flow = new ColumnFlow { Padding = new Insets(12, 16), Horizontal = Align.Center },
        Children = [new PackPicture(type, size: 3), new Label { Text = type.Format(amount), Style = Lettering.Title }],
    };

    private void Buy()
    {
        if (!Purse.CheckTokens(offer.Price)) return;
        isBuying = true;
        NetworkController.Instance.BuySpecialPack(offer.Pack.ID).WithLoader().Always(() => isBuying = false).Then(_ =>
        {
            SoundManager.Instance.Play(offer.Price > 0 ? "chaching" : "congrat");
            inst!.RewardCounters?.StartUpdatingItemsAmount();
            inst.RewardCounters?.Refresh(IconType.Token);
            inst.SetFlyObjects(contents, offer.Pack.GetGoods());
            if (popup.IsOpen) popup.Dismiss();
        });
    }
}

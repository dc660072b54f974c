using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Shop;

/// <summary>What favour buys today.</summary>
internal sealed class AllianceShopUI : Column, IEachFrame
{
    private readonly Amount favour = new(UIManager.IconType.Favour) { Style = Lettering.Title };
    private readonly Label note = new() { Text = Localize("al_favour_comes"), Style = Lettering.Note, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest };
    private readonly Label restock = new() { Style = Lettering.Note };
    private readonly OfferCards cards = new() { CardHeight = 520 };
    private DateTime restockTime = DateTime.MaxValue;

    public AllianceShopUI() : base(20, new Insets(28, 24))
    {
        Add(new Row(14) { Height = 56, Children = [new Label { Text = Localize("al_your_favour"), Style = Lettering.Body }, favour, note, restock] });
        Add(cards);
    }

    private static DateTime Now => DataManager.Instance.ServerTime;

    public void EachFrame(float seconds)
    {
        if (restockTime == DateTime.MaxValue) return;
        restock.Text = Localize("al_restock", TimeFormat.ToShowShortTime(restockTime > Now ? restockTime - Now : TimeSpan.Zero));
        if (restockTime <= Now) Load();
    }

    protected override void OnShown()
    {
        base.OnShown();
        Load();
    }

    private void Load()
    {
        // The next day's shop is asked for once.
        restockTime = DateTime.MaxValue;
        if (cards.Children.Count == 0) cards.Show(new Loading());
        NetworkController.Instance.GetAllianceShop()
            .Otherwise(error => cards.Show(new EmptyNote(ServerError.Explain(error), new TextButton(Localize("ask_again"), Load))))
            .Then(PopulateData);
    }

    private void PopulateData(AllianceShopReply reply)
    {
        restockTime = reply.AllianceShop.ReStockTime;
        SetFavour(reply);
        cards.Show(
        [
            .. reply.AllianceShop.ItemSlot.Concat(reply.AllianceShop.FixItemSlot)
                .Where(static item => item.ItemType is not (InAppItemType.Cash or InAppItemType.Faver)).Select(Make),
        ]);

        AllianceProductCard Make(AllianceShopItemData item)
        {
            var card = new AllianceProductCard(item) { Buy = BuyAllianceItem, Turned = FlipAllBack };
            card.UpdateItem(reply.AllianceShopPurchaseAmount.GetValueOrDefault(item.ItemType), reply.CurrentFavour);
            return card;
        }
    }

    private void SetFavour(AllianceShopReply reply)
    {
        favour.Text = $"{reply.CurrentFavour}";
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = reply.CurrentFavour };
    }

    private void FlipAllBack(AllianceProductCard turned)
    {
        foreach (var card in cards.All<AllianceProductCard>().Where(card => card != turned)) card.CheckFlipBack();
    }

    private void BuyAllianceItem(AllianceProductCard bought, int packs)
    {
        UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
        NetworkController.Instance.BuyAllianceItem(bought.Item.ItemType, packs).WithLoader().Then(reply =>
        {
            SetFavour(reply);
            foreach (var card in cards.All<AllianceProductCard>())
                card.UpdateItem(reply.AllianceShopPurchaseAmount.GetValueOrDefault(card.Item.ItemType), reply.CurrentFavour);
            UIManager.inst!.SetFlyObject(bought.Item.ItemType, bought, packs * bought.Item.ItemAmount);
        });
    }
}

using Quendrix.Engine.Drawing;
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
internal sealed class AllianceShopUI : Element, IEachFrame
{
    private const float CardHeight = 340;

    private readonly Label restock = new() { Style = Lettering.Note };
    private readonly Element cards = new() { Grow = 1 };
    private DateTime restockTime = DateTime.MaxValue;

    public AllianceShopUI()
    {
        Flow = new RowsFlow { Rows = [(760, 2)], HighRows = [(640, 1), (1000, 1)] };
        Add(new FavourPanel { Width = 0, Grow = 0.3f });
        Add(new Column(20, new Insets(28, 24))
        {
            Width = 0, Grow = 0.7f,
            Children =
            [
                new Row(14)
                {
                    Children =
                    [
                        new Label { Text = Localize("al_for_favour"), Style = Lettering.Heading, Width = 0, Grow = 1 },
                        new Image { SpriteName = "clock", Width = 26, Height = 26, Tint = Ink.Soft }, restock,
                    ],
                },
                cards,
            ],
        });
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
        if (cards.Children.Count == 0) Show(new Loading());
        NetworkController.Instance.GetAllianceShop()
            .Otherwise(error => Show(new EmptyNote(ServerError.Explain(error), new TextButton(Localize("ask_again"), Load))))
            .Then(PopulateData);
    }

    private void PopulateData(AllianceShopReply reply)
    {
        restockTime = reply.AllianceShop.ReStockTime;
        SetFavour(reply);
        Show(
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

    private void Show(params Element[] shown)
    {
        cards.Flow = new RowsFlow { Spacing = 24, Rows = [.. shown.Chunk(2).Select(static row => (CardHeight, row.Length))] };
        cards.DestroyChildren();
        foreach (var card in shown) cards.Add(card);
    }

    private static void SetFavour(AllianceShopReply reply) =>
        UserManager.Instance.AllianceCompactInfo = UserManager.Instance.AllianceCompactInfo with { TotalFavor = reply.CurrentFavour };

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

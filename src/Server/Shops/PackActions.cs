using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Shops;

/// <summary>Sells cash and packs for tokens, and gives some away for watched videos.</summary>
public sealed class PackActions : Feature
{
    private static readonly Dictionary<string, InAppItemType> Videos = new()
    {
        ["IAPPopup_Cash"] = InAppItemType.Cash,
        ["IAPPopup_HealthPack"] = InAppItemType.HealthPack,
        ["IAPPopup_MoralePack"] = InAppItemType.MoralePack,
        ["IAPPopup_RestPack"] = InAppItemType.RestPack,
    };

    private static InAppItemConfig Items => Balance.Money.Items;

    private double OwnBaseMoney => Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(Club.ClubLevel);

    public ServerReply PurchaseInAppPackage(string packageName)
    {
        if (!Items.InAppItemPackage!.TryGetValue(packageName, out var package)) throw new Refusal("error_not_on_sale");
        Purse.Pay(Expense.Shop, new Goods { Tokens = package.Cost });
        Receive(Income.Shop, package.ItemType, Items.GetAmount(package, OwnBaseMoney));
        return new ServerReply();
    }

    public ServerReply WatchVideoAds(string placementName)
    {
        if (!Videos.TryGetValue(placementName, out var type)) throw new Refusal("No video earns that.");
        TakeVideoOfDay();
        Receive(Income.Gift, type, Items.GetFreeAmount(type, OwnBaseMoney));
        return new ServerReply();
    }

    private void Receive(Income category, InAppItemType type, decimal amount) =>
        Purse.Receive(category, Goods.Of($"{type}", (double)amount));
}

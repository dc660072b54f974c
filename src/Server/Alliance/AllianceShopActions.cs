using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance;

/// <summary>The shop in which members spend their favour. It has new packs each day.</summary>
public sealed class AllianceShopActions : AllianceFeature
{
    private static readonly AllianceShopItemData[] Items = [.. Balance.AllianceRules.Shop.ItemSlot, .. Balance.AllianceRules.Shop.FixItemSlot];

    public AllianceShopReply GetAllianceShop(Guid allianceID) => ShowShop(Enter(allianceID));

    /// <param name="amount">Of packs.</param>
    public AllianceShopReply BuyAllianceItem(InAppItemType itemType, int amount)
    {
        var alliance = Enter(Club.AllianceID);
        var item = Array.Find(Items, item => item.ItemType == itemType);
        AllianceRule.Refuse(item is null || amount < 1, "error_alliance_shop_item");
        var (member, today) = (alliance.Member[ClubId], OpenDay(alliance));
        var bought = today.GetValueOrDefault(itemType);
        AllianceRule.Refuse(amount > item!.DailyLimit - bought, "error_alliance_shop_limit");
        AllianceRule.Refuse(member.Favour < amount * item.PriceInFavour, "error_alliance_favour");

        member.Favour -= amount * item.PriceInFavour;
        today[itemType] = bought + amount;
        Purse.Receive(Income.Alliance, Goods.Of($"{itemType}", amount * item.ItemAmount));
        return ShowShop(alliance);
    }

    private AllianceShopReply ShowShop(AllianceData alliance)
    {
        var shop = new AllianceShopData
        {
            ItemSlot = Balance.AllianceRules.Shop.ItemSlot, FixItemSlot = Balance.AllianceRules.Shop.FixItemSlot, ReStockTime = Now.Date.AddDays(1),
        };
        var today = OpenDay(alliance);
        return new AllianceShopReply(shop, Items.ToDictionary(static item => item.ItemType, item => today.GetValueOrDefault(item.ItemType)),
            alliance.Member[ClubId].Favour);
    }

    private Dictionary<InAppItemType, int> OpenDay(AllianceData alliance)
    {
        var days = HouseOf(alliance).Book.Shopping;
        if (!days.TryGetValue(ClubId, out var day) || day.Day != Now.Date) days[ClubId] = day = new Shopping { Day = Now.Date };
        return day.Packs;
    }
}

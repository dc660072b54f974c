using Quendrix.Model.Account;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Shops;

/// <summary>What holds for all special packs, in the game as on the server.</summary>
public static class SpecialPackRules
{
    public static DateTime GetEnd(this SpecialPack pack) => pack.StartCampaignDate.AddDays(pack.TotalCampaignDay);

    public static bool IsExpired(this SpecialPack pack, DateTime now) => now >= pack.GetEnd();

    /// <summary>How often this manager may still have it.</summary>
    public static int GetAvailablePackNum(this SpecialPack pack, UserData user) =>
        Math.Max(0, pack.BuyLimit - user.SpecialOfferBought.GetValueOrDefault(pack.ID));

    public static bool IsOffered(this SpecialPack pack, UserData user, DateTime now) =>
        pack.StartCampaignDate <= now && !pack.IsExpired(now) && pack.GetAvailablePackNum(user) > 0;

    public static Goods GetGoods(this SpecialPack pack) =>
        Goods.Sum(pack.PackItem.Select(static item => KeyValuePair.Create($"{item.Key}", item.Value)));

    /// <summary>What the same things cost in the item shop, in tokens, where they are cheapest.</summary>
    /// <param name="baseMoney">Of the league level that the club plays in.</param>
    public static int GetOrdinaryPrice(this SpecialPack pack, InAppItemConfig items, double baseMoney) =>
        (int)Math.Round(pack.PackItem.Sum(item => item.Value * GetCheapest(items, item.Key, baseMoney)));

    private static double GetCheapest(InAppItemConfig items, InAppItemType type, double baseMoney) => type == InAppItemType.Token
        ? 1
        : items.GetPackages(type).Select(package => package.Cost / (double)items.GetAmount(package, baseMoney)).DefaultIfEmpty().Min();
}

using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Shops;

/// <summary>What the packs of the item shop hold. Game and server go by the same rules.</summary>
public static class ShopGoods
{
    private const int FreeHealthPacks = 3;
    private const int FreeMoralePacks = 1;
    private const int FreeRestPacks = 5;
    private const double FreeCashShare = 0.5;

    /// <param name="baseMoney">Of the league level that the club plays in: cash packs grow with it.</param>
    public static decimal GetAmount(this in InAppItemConfig items, in InAppPackage package, double baseMoney) =>
        package.ItemType == InAppItemType.Cash ? (decimal)BaseMoney.GetActualCash(baseMoney, package.Amount, items) : package.Amount;

    /// <summary>What a watched video earns: of cash half the first pack, without what raises it.</summary>
    public static decimal GetFreeAmount(this in InAppItemConfig items, InAppItemType type, double baseMoney) => type switch
    {
        InAppItemType.HealthPack => FreeHealthPacks,
        InAppItemType.MoralePack => FreeMoralePacks,
        InAppItemType.RestPack => FreeRestPacks,
        InAppItemType.Cash => (decimal)(GetPackages(items, type).Select(static package => package.Amount).FirstOrDefault() * baseMoney * FreeCashShare),
        _ => 0,
    };

    /// <summary>In the order of the shop.</summary>
    public static IEnumerable<InAppPackage> GetPackages(this InAppItemConfig items, InAppItemType type) =>
        (items.InAppItemPackage ?? []).Values.Where(package => package.ItemType == type);
}

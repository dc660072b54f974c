using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

/// <summary>A pack of items that favour buys.</summary>
public sealed class AllianceShopItemData
{
    public InAppItemType ItemType { get; set; }
    public int ItemAmount { get; set; }
    public int PriceInFavour { get; set; }

    /// <summary>Packs a member may buy in a day.</summary>
    public int DailyLimit { get; set; }
    public int CurrentPurchaseAmount { get; set; }
}

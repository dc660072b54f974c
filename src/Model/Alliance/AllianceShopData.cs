namespace Quendrix.Model.Alliance;

/// <summary>What the alliance shop sells today.</summary>
public sealed class AllianceShopData
{
    public List<AllianceShopItemData> ItemSlot { get; set; } = [];
    public List<AllianceShopItemData> FixItemSlot { get; set; } = [];
    public DateTime ReStockTime { get; set; }
}

namespace Quendrix.Model.Configuration;

public sealed class AllianceShopConfig
{
    public List<AllianceShopItemData> ItemSlot { get; set; } = [];
    public List<AllianceShopItemData> FixItemSlot { get; set; } = [];
}

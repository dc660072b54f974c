namespace Quendrix.Model.Alliance;

public sealed class AllianceShopConfig
{
    public List<AllianceShopItemData> ItemSlot { get; set; } = [];
    public List<AllianceShopItemData> FixItemSlot { get; set; } = [];
}

using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

/// <summary>Packs that a member has asked the others for.</summary>
public sealed class AllianceItemRequestedModel
{
    public DateTime ExpriedDate { get; set; }
    public InAppItemType ItemType { get; set; }

    /// <summary>How many are still missing.</summary>
    public int Amount { get; set; }

    public bool IsOpen(DateTime now) => Amount > 0 && now < ExpriedDate;

    /// <summary>So many of these packs.</summary>
    public Goods Of(int packs) => Goods.Of($"{ItemType}", packs);
}

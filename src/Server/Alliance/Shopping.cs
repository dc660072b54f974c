using Quendrix.Model.Rewards;

namespace Quendrix.Server.Alliance;

/// <summary>Packs that a member has bought for favour on one day.</summary>
public sealed class Shopping
{
    public DateTime Day { get; set; }
    public Dictionary<InAppItemType, int> Packs { get; set; } = [];
}

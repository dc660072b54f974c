using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <param name="AllianceShopPurchaseAmount">Packs that the club has bought today.</param>
public sealed record AllianceShopReply(
    AllianceShopData AllianceShop, Dictionary<InAppItemType, int> AllianceShopPurchaseAmount, int CurrentFavour) : ServerReply;

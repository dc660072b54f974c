using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>How far the club's promoters are.</summary>
public sealed record PromotionReply(PromoterModel PromoterData) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>What it takes to promote some players.</summary>
public sealed record PromoterCostReply(decimal Cash, int Token) : ServerReply;

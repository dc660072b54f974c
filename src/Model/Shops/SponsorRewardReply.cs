using Quendrix.Model.Wire;

namespace Quendrix.Model.Shops;

/// <summary>The present that waits for the manager.</summary>
public sealed record SponsorRewardReply(SponsorRewardData SponsorReward) : ServerReply;

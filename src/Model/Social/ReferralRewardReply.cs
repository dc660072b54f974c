using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="TokenReward">What was paid for a goal.</param>
public sealed record ReferralRewardReply(int TokenReward) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>How many of the assistant's tasks are done whose rewards wait.</summary>
public sealed record UnclaimedRewardsReply(int UnclaimedRewardNum) : ServerReply;

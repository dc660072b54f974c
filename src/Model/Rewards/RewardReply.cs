using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>What was won, by the names of the items.</summary>
public sealed record RewardReply(Dictionary<string, int> Reward) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>The assistant's tasks.</summary>
/// <param name="AllianceName">Empty for a manager without one.</param>
/// <param name="NextLevels">What the levels to come will bring, the next one first.</param>
public sealed record ManagerLevelContentReply(List<ManagerLevelActivityItem> ManagerLevelContent, string AllianceName, List<ManagerLevelReward> NextLevels)
    : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Ground;

/// <summary>Building to when its next reward is due. Those that were due are paid.</summary>
public sealed record FacilityRewardReply(Dictionary<string, DateTime> FacilityReward) : ServerReply;

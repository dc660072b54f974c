using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <summary>What was paid for a goal: one of the three.</summary>
public sealed record ReferralRewardReply(ClubEmblemData? Emblem, ClubJerseyData? Jersey, int TokenReward) : ServerReply;

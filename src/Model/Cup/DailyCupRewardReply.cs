using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

/// <summary>The reward for the wins of the day was claimed. The next one comes first.</summary>
public sealed record DailyCupRewardReply(List<DailyCupReward> DailyCupRewardData, List<CupFeedEntry> Feed) : ServerReply;

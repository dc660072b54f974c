using Quendrix.Model.Wire;

namespace Quendrix.Model.Training;

/// <summary>What the sponsors offer for a day of training. The manager takes one.</summary>
public sealed record TrainingRewardsReply(List<TrainingReward> TrainingReward) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Training;

/// <summary>What the sponsors offer for a day of training. The manager takes one.</summary>
/// <param name="Multiplier">Videos have raised them to so many times their worth; null: none was watched.</param>
public sealed record TrainingRewardsReply(List<TrainingReward> TrainingReward, int? Multiplier = null) : ServerReply;

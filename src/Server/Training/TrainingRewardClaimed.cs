using Quendrix.Server.Events;

namespace Quendrix.Server.Training;

/// <summary>From the sponsors, for a day with enough trainings.</summary>
public sealed record TrainingRewardClaimed(Guid Club) : Happening(Club);

using Quendrix.Model.Squad;

namespace Quendrix.Model.Training;

/// <param name="Squad">As it is after the training.</param>
public sealed record TrainingResult(SquadData Squad, List<DrillResult> DrillResult, List<PlayerResult> PlayerResult, float TotalExpGained);

using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>All that there is to tell of a training.</summary>
/// <param name="IsDoubled">A video made it twice as good.</param>
/// <param name="BonusGains">By how many percent it has raised the club's bonuses; those that it hasn't aren't there.</param>
public sealed record TrainingReport(
    IReadOnlyList<Drill> Drills, IReadOnlyList<DrillResult> DrillResults, IReadOnlyList<PlayerResult> PlayerGains, bool IsDoubled,
    IReadOnlyDictionary<string, int> BonusGains)
{
    public float ConditionUsed => Drills.Sum(static drill => drill.Cost);

    public bool IsGoodTraining => TrainingRules.IsGoodTraining(Drills, PlayerGains.Count);
}

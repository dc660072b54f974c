using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>All that there is to tell of a training.</summary>
/// <param name="IsDoubled">A video made it twice as good.</param>
/// <param name="BonusesBefore">What the club's bonuses were; empty when nobody had asked.</param>
public sealed record TrainingReport(
    TrainingResult Result, bool IsDoubled,
    OrderedDictionary<string, TrainingBonusLevelData> BonusesBefore, OrderedDictionary<string, TrainingBonusLevelData> BonusesAfter)
{
    private const int PositiveTexts = 4;

    public IReadOnlyList<DrillResult> DrillResults => Result.DrillResult;

    public IReadOnlyList<Drill> Drills { get; } = [.. Result.DrillResult.Select(static result => Drill.Find(result.DrillName)).OfType<Drill>()];

    public IReadOnlyList<PlayerResult> PlayerGains => Result.PlayerResult;

    public float ConditionUsed => Drills.Sum(static drill => drill.Cost);

    public bool IsGoodTraining => Flaw == TrainingFlaw.None;

    /// <summary>By how many percent it has raised the club's bonuses; those that it hasn't aren't there.</summary>
    public IReadOnlyDictionary<string, int> BonusGains => BonusesAfter
        .Select(bonus => (bonus.Key, Gain: bonus.Value.Bonus - (BonusesBefore.GetValueOrDefault(bonus.Key)?.Bonus ?? bonus.Value.Bonus)))
        .Where(static bonus => bonus.Gain > 0).ToDictionary();

    private TrainingFlaw Flaw => TrainingRules.FindFlaw(Drills, PlayerGains.Count);

    /// <summary>The more a player has learnt, the higher.</summary>
    public static int GetResultScore(PlayerResult result) => result.AttributeGained.Count + (result.StarUp ? 1 : 0);

    /// <summary>A player's place in a list of all: by what he has learnt, or by how near he has come to a new role or speciality.</summary>
    public static int GetTrainingPerformanceScore(PlayerResult result, PlayerData player)
    {
        var settings = DataManager.Instance.TrainingSettings;
        return result.AttributeGained is not [{ TrainingType: not TrainingType.None } lesson] ? GetResultScore(result)
            : lesson.TrainingType == TrainingType.Role ? lesson.IsDone ? settings.MaximumRole : player.RoleTrainingProgress
            : lesson.IsDone ? settings.MaximumSpeciality : player.SpecialityTrainingProgress;
    }

    /// <summary>What the coach has against a training, and how to do better.</summary>
    /// <param name="good">The key of what he says when there is nothing.</param>
    public static string TextOf(TrainingFlaw flaw, string good) => Localize(flaw == TrainingFlaw.None ? good : $"NegativeTrainingReport{(int)flaw}");

    /// <summary>The coach's verdict. He has several ways to praise.</summary>
    public string PickSummary() => TextOf(Flaw, $"PositiveTrainingReport{1 + Random.Shared.Next(PositiveTexts)}");
}

using Quendrix.Model.Training;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Training;

/// <summary>What a club has trained all its life. It makes its players better in matches.</summary>
[Kind("TrainingExperience")]
public sealed class TrainingExperience
{
    /// <summary>By the name of the bonus.</summary>
    public Dictionary<string, float> Points { get; set; } = [];

    /// <summary>By how many percent the club's players are better at batting, bowling, fielding and in fitness. Bots have none.</summary>
    public static Dictionary<string, int> GetBonuses(Work work, Guid club) =>
        work.GetOrAdd<TrainingExperience>(club).GetLevels().ToDictionary(static level => level.Key, static level => level.Value.Bonus);

    internal OrderedDictionary<string, TrainingBonusLevelData> GetLevels()
    {
        var levels = new OrderedDictionary<string, TrainingBonusLevelData>();
        foreach (var bonus in TrainingRules.Bonuses.Keys) levels[bonus] = GetLevel(Points.GetValueOrDefault(bonus));
        return levels;
    }

    /// <summary>Each player's condition that went into a drill counts for the bonuses that its skills belong to.</summary>
    /// <returns>The experience gained.</returns>
    internal float Add(IReadOnlyCollection<Drill> drills, int players)
    {
        foreach (var (bonus, skills) in TrainingRules.Bonuses)
        {
            var gained = drills.Sum(drill => drill.Cost * drill.Attributes.Count(skills.Contains) / drill.Attributes.Length);
            Points[bonus] = Points.GetValueOrDefault(bonus) + gained * players;
        }
        return drills.Sum(static drill => drill.Cost) * players;
    }

    private static TrainingBonusLevelData GetLevel(float points)
    {
        var level = Enumerable.Range(1, Trainings.TopBonus).Count(level => points >= Trainings.GetExperience(level));
        if (level == Trainings.TopBonus) return new TrainingBonusLevelData(level, level, 0, 100);
        var (last, next) = (Trainings.GetExperience(level), Trainings.GetExperience(level + 1));
        return new TrainingBonusLevelData(level, level, next - last, 100 * (points - last) / (next - last));
    }
}

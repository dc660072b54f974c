namespace Quendrix.Model.Players;

/// <summary>What ability is worth in stars and percent: the higher a club's level, the less.</summary>
/// <param name="BaseCAValue">The ability worth 50 percent at level 1.</param>
/// <param name="QualityStarPercentIncreasePerLevel">Percentage points lost with each further level.</param>
/// <param name="QualityStarPercentRange">Percentage points to a star.</param>
/// <param name="ClubLevel">The level of the club that looks.</param>
public readonly record struct QualityUtil(
    float BaseCAValue, float QualityStarPercentIncreasePerLevel, float QualityStarPercentRange, int ClubLevel)
{
    private const int MostStars = 9;

    public static readonly IReadOnlyList<string> BattingGroup =
        ["Batting", "Dexterity", "DecisionMaking", "Anticipation", "BattingCreativity"];
    public static readonly IReadOnlyList<string> FieldingGroup =
        ["Catching", "Diving", "Throwing", "Bowling", "BowlCreativity"];
    public static readonly IReadOnlyList<string> PhysicalGroup =
        ["Strength", "Speed", "Stamina", "Reaction", "Communication"];

    private float LostToLevel => QualityStarPercentIncreasePerLevel * (ClubLevel - 1);

    public float GetCAPercentValue(float ca) => ca * 50 / BaseCAValue - LostToLevel;

    public float GetCAFromPercent(float percent) => (LostToLevel + percent) * BaseCAValue / 50;

    /// <summary>A fraction: 1 for 100 percent.</summary>
    public float GetQualityPercent(float ca) => GetCAPercentValue(ca) / 100;

    /// <summary>1 to 9 stars.</summary>
    public int GetStarFromCA(float ca) =>
        Math.Clamp((int)MathF.Ceiling((GetQualityPercent(ca) + 0.01f) / (QualityStarPercentRange / 100)), 1, MostStars);

    /// <summary>A star begins one percentage point early. 0 for who has them all.</summary>
    public float CalculatePercentToNextStar(int stars, float percent) =>
        stars < MostStars ? stars * QualityStarPercentRange - 1 - percent : 0;

    /// <summary>The percent of one group's sum, which counts against a third of the base.</summary>
    public float GetStatPercentPerGroup(float sum) => sum * 50 / (BaseCAValue / 3) - LostToLevel;

    public static (float batting, float fielding, float physical) AttributeGrouping(Dictionary<string, float> attributes)
    {
        return (Sum(BattingGroup), Sum(FieldingGroup), Sum(PhysicalGroup));

        float Sum(IEnumerable<string> group) =>
            group.Aggregate(0f, (sum, name) => sum + attributes.GetValueOrDefault(name));
    }
}

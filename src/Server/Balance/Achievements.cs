using Quendrix.Model.Rewards;

namespace Quendrix.Server.Balance;

/// <summary>
/// What managers can achieve. A first goal falls within days and the last of most families within a year of playing daily; a few, as
/// a season without a defeat, are for the very best.
/// </summary>
public static class Achievements
{
    /// <summary>Beat by so many runs, or with so many wickets left, a club is outclassed.</summary>
    public const int CrushingRuns = 50, CrushingWickets = 8;

    /// <summary>Two batsmen who make so many runs together.</summary>
    public const int GreatPartnership = 75;

    /// <summary>A run of wins that is worth ending.</summary>
    public const int FearedStreak = 3;

    /// <summary>From 0 to 100: how ready a team must be to count as prepared.</summary>
    public const float Prepared = 95;

    /// <summary>For each family how much it takes, and the tokens for it.</summary>
    private static readonly Dictionary<AchievementType, (int Target, int Tokens)[]> Goals = new()
    {
        [AchievementType.Winner] = [(5, 2), (25, 5), (100, 15), (300, 40)],
        [AchievementType.Trainer] = [(10, 2), (100, 5), (500, 15)],
        [AchievementType.Scout] = [(1, 2), (10, 5), (40, 15)],
        [AchievementType.Champion] = [(1, 20), (3, 40), (10, 100)],
        [AchievementType.Entertainer] = [(100, 2), (1000, 10), (5000, 30)],
        [AchievementType.Showstopper] = [(25, 2), (250, 10), (1500, 30)],
        [AchievementType.Architect] = [(3, 2), (10, 5), (30, 15)],
        [AchievementType.FullHouse] = [(1, 5), (20, 15)],
        [AchievementType.Prepared] = [(5, 2), (50, 10)],
        [AchievementType.TopForm] = [(5, 2), (50, 10)],
        [AchievementType.Domination] = [(1, 5), (10, 20)],
        [AchievementType.Defender] = [(5, 5), (50, 20)],
        [AchievementType.Unstoppable] = [(5, 10), (10, 30)],
        [AchievementType.StreakBuster] = [(1, 5), (10, 15)],
        [AchievementType.Responsible] = [(7, 5), (30, 20), (100, 50)],
        [AchievementType.Quendrix] = [(10_000, 5), (100_000, 30)],
        [AchievementType.Undefeated] = [(1, 100)],
        [AchievementType.Aggressive] = [(50, 5), (100, 20)],
        [AchievementType.FlyAway] = [(50, 5), (500, 20)],
        [AchievementType.Destroyer] = [(25, 5), (250, 20)],
        [AchievementType.ArmyOfTwo] = [(1, 5), (10, 20)],
        [AchievementType.Agency] = [(1, 2), (20, 10)],
        [AchievementType.Hero] = [(1, 5), (25, 20)],
        [AchievementType.Competitive] = [(10, 2), (100, 10), (500, 30)],
        [AchievementType.WorldFamous] = [(1000, 5), (10_000, 20), (50_000, 60)],
        [AchievementType.Monumental] = [(5, 10), (10, 50)],
        [AchievementType.MasterAchitect] = [(1, 100)],
    };

    /// <summary>Texts go by family and number of the goal: "achievement_winner_1" and "achievement_winner_1_text".</summary>
    public static readonly List<AchievementData> All =
    [
        .. from family in Goals
           from goal in family.Value.Index()
           select Describe(family.Key, goal.Index + 1, goal.Item.Target, goal.Item.Tokens),
    ];

    private static readonly ILookup<AchievementType, AchievementData> ByFamily = All.ToLookup(static goal => goal.Type);

    /// <summary>The lowest goal first.</summary>
    public static IEnumerable<AchievementData> Of(AchievementType family) => ByFamily[family];

    private static AchievementData Describe(AchievementType family, int number, int target, int tokens) => new()
    {
        ID = (int)family * 10 + number,
        Name = $"achievement_{family}_{number}".ToLowerInvariant(),
        Description = $"achievement_{family}_{number}_text".ToLowerInvariant(),
        Reward = tokens,
        GooglePlayXP = 10 * tokens,
        Type = family,
        Target = target,
        Track = target > 1,
    };
}

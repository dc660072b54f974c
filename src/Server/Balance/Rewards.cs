using Quendrix.Model.Rewards;
using Quendrix.Model.Social;

namespace Quendrix.Server.Balance;

/// <summary>What the game gives away: about 30 tokens a week for playing daily, more for winning.</summary>
public static class Rewards
{
    /// <summary>By day of the login calendar, which starts again after the last.</summary>
    public static readonly Dictionary<int, DailyReward> Daily = new()
    {
        [0] = Gives("Cash", 100), [1] = Gives("RestPack", 10), [2] = Gives("MoralePack", 2), [3] = Gives("Cash", 250),
        [4] = Gives("HealthPack", 3), [5] = Gives("RestPack", 25), [6] = Gives("Token", 10),
    };

    /// <summary>Once, for binding a social account.</summary>
    public static readonly Dictionary<string, int> FacebookLogin =
        new() { ["Token"] = 20, ["HealthPack"] = 3, ["RestPack"] = 10, ["MoralePack"] = 3, ["Cash"] = 500 };

    /// <summary>Once, for joining the community.</summary>
    public static readonly Dictionary<string, int> Discord = new() { ["Token"] = 10 };

    /// <summary>By place at the end of a season. The cash factors apply to the base money of the league's level.</summary>
    public static readonly TournamentRewardConfig Season = new()
    {
        BaseCash = 10,
        Cash = new() { [1] = 3, [2] = 2, [3] = 1.5, [4] = 1.2, [5] = 1, [6] = 0.8, [7] = 0.6, [8] = 0.5 },
        Token = new() { [1] = 50, [2] = 30, [3] = 20, [4] = 15, [5] = 10, [6] = 8, [7] = 6, [8] = 5 },
    };

    public static readonly VideoAdsConfig Videos = new()
    {
        AccelerateBuildingHour = 2,
        DailyRewardMultiplyChance = new() { [2] = 80, [3] = 20 },
        SponsorPackMultiply = new() { [1] = 2, [2] = 3 },
        HomeCashReward = 1,
        HomeCashRewardMultiply = [0.5f, 0.75f, 1, 1.5f, 2],
        CupRewardMultiplier = 2,
        TrainingAdsMultiplier = 2,
        TrainingRewardMultiply = new() { [1] = 2, [2] = 3 },
        PreparationBarConditionIncrease = 10,
        PreparationBarMoraleIncrease = 10,
    };

    public static readonly FriendConfig Friends = new()
    {
        MaximumFriends = 50,
        MaximumFriendsReturnBySearch = 20,
        FriendConstructionCoolDown = 4,
        FriendConstructionTicketPerDay = 3,
        FriendConstructionDeductTime = 30,
        FriendConstructionRestPackReward = 3,
        MinimumMentorLevel = 5,
        MaximumTraineeSendToClient = 20,
        ReferralGoals =
        [
            Goal(ReferralRole.Mentor, ReferralProgressionType.HaveTrainees, 1, 10),
            Goal(ReferralRole.Mentor, ReferralProgressionType.TraineeReachesLevel5, 1, 15),
            Goal(ReferralRole.Mentor, ReferralProgressionType.TraineeReachesLevel10, 1, 30),
            Goal(ReferralRole.Mentor, ReferralProgressionType.TraineeGraduates, 1, 50),
            Goal(ReferralRole.Trainee, ReferralProgressionType.HaveMentor, 1, 10),
            Goal(ReferralRole.Trainee, ReferralProgressionType.ReachLevel, 5, 20),
        ],
    };

    /// <summary>For each family of goals: how much it takes, and the tokens for it.</summary>
    private static readonly Dictionary<AchievementType, (int Target, int Tokens)[]> Goals = new()
    {
        [AchievementType.Winner] = [(5, 2), (25, 5), (100, 15), (300, 40)],
        [AchievementType.Trainer] = [(10, 2), (100, 5), (500, 15)],
        [AchievementType.Scout] = [(1, 2), (10, 5), (40, 15)],
        [AchievementType.Champion] = [(1, 20), (3, 40), (10, 100)],
        [AchievementType.Entertainer] = [(50, 2), (500, 10), (2000, 30)],
        [AchievementType.Showstopper] = [(20, 2), (200, 10), (1000, 30)],
        [AchievementType.Architect] = [(3, 2), (10, 5), (30, 15)],
        [AchievementType.FullHouse] = [(1, 5), (20, 15)],
        [AchievementType.Prepared] = [(5, 2), (50, 10)],
        [AchievementType.TopForm] = [(5, 2), (50, 10)],
        [AchievementType.Domination] = [(1, 5), (10, 20)],
        [AchievementType.Defender] = [(5, 5), (50, 20)],
        [AchievementType.Unstoppable] = [(5, 10), (10, 30)],
        [AchievementType.StreakBuster] = [(1, 5)],
        [AchievementType.Responsible] = [(7, 5), (30, 20), (100, 50)],
        [AchievementType.Quendrix] = [(1, 5)],
        [AchievementType.Undefeated] = [(1, 100)],
        [AchievementType.Aggressive] = [(50, 5), (100, 10)],
        [AchievementType.FlyAway] = [(10, 5), (100, 20)],
        [AchievementType.Destroyer] = [(10, 5), (100, 20)],
        [AchievementType.ArmyOfTwo] = [(1, 5), (10, 20)],
        [AchievementType.Agency] = [(1, 2), (20, 10)],
        [AchievementType.Hero] = [(1, 5), (25, 20)],
        [AchievementType.Competitive] = [(10, 2), (100, 10), (500, 30)],
        [AchievementType.WorldFamous] = [(1000, 5), (10_000, 20), (50_000, 60)],
        [AchievementType.Monumental] = [(5, 10), (10, 50)],
        [AchievementType.MasterAchitect] = [(1, 100)],
    };

    /// <summary>Texts go by family and number of the goal: "achievement_winner_1" and "achievement_winner_1_text".</summary>
    public static readonly List<AchievementData> Achievements =
    [
        .. from family in Goals
           from goal in family.Value.Index()
           select Achievement(family.Key, goal.Index + 1, goal.Item.Target, goal.Item.Tokens),
    ];

    private static readonly string[] Events =
        ["Halloween", "Thanksgiving", "Black Friday", "Cyber Monday", "Christmas Boxing", "Christmas", "New Year"];

    public static readonly Dictionary<SpecialPackType, List<SpecialPack>> SpecialPacks = new()
    {
        [SpecialPackType.StarterPack] =
            [Pack("Welcome Pack", SpecialPackType.StarterPack, 4.99f, (InAppItemType.Token, 100), (InAppItemType.Cash, 10))],
        [SpecialPackType.EventPack] =
        [
            Weekend(1, (InAppItemType.Cash, 30), (InAppItemType.RestPack, 50)),
            Weekend(2, (InAppItemType.Cash, 30), (InAppItemType.HealthPack, 20)),
            Weekend(3, (InAppItemType.Cash, 30), (InAppItemType.MoralePack, 20)),
            Weekend(4, (InAppItemType.Cash, 30), (InAppItemType.Token, 40)),
            .. Events.Select(name =>
                Pack($"{name} Pack 1", SpecialPackType.EventPack, 9.99f, (InAppItemType.Token, 150), (InAppItemType.Cash, 40))),
        ],
    };

    private static AchievementData Achievement(AchievementType family, int number, int target, int tokens) => new()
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

    private static ReferralGoal Goal(ReferralRole role, ReferralProgressionType type, int target, int tokens) =>
        new() { ReferralID = $"{role}{type}{target}", Role = role, Type = type, Target = target, TokenReward = tokens };

    private static DailyReward Gives(string reward, double amount) => new() { Reward = reward, Amount = amount };

    private static SpecialPack Weekend(int number, params (InAppItemType, int)[] items) =>
        Pack($"Weekends Pack {number}", SpecialPackType.EventPack, 2.99f, items);

    private static SpecialPack Pack(
        string name, SpecialPackType type, float price, params (InAppItemType Type, int Amount)[] items) => new()
        {
            ID = name.Replace(" ", "").ToLowerInvariant(),
            Name = name,
            PackType = type,
            PackItem = items.ToDictionary(item => item.Type, item => item.Amount),
            Price = price,
            BuyLimit = 1,
            CountryTier = 1,
            Active = true,
        };
}

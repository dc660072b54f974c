using Quendrix.Model.Rewards;
using Quendrix.Model.Social;

namespace Quendrix.Server.Balance;

/// <summary>What the game gives away: about 30 tokens a week for playing daily, more for winning.</summary>
public static class Rewards
{
    /// <summary>
    /// By day of the login calendar, which starts again after the last. Cash is in times the base money of the league's level.
    /// </summary>
    private static readonly Dictionary<int, DailyReward> Daily = new()
    {
        [0] = Gives("Cash", 1), [1] = Gives("RestPack", 10), [2] = Gives("MoralePack", 2), [3] = Gives("Cash", 2.5),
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

    /// <summary>The manager level with which a trainee needs no mentor any more. The text "trainee_graduates" names it.</summary>
    public const int GraduationLevel = 15;

    /// <summary>A trainee counts when he still plays so many days after he has founded his club. The text "have_trainee" names them.</summary>
    public const int TraineeStays = 3;

    /// <summary>Strangers who want to be friends with one manager. He looks through all of them.</summary>
    public const int MostFriendRequests = 50;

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
            Goal(ReferralRole.Mentor, ReferralProgressionType.HaveTrainees, 5, jersey: "P2"),
            Goal(ReferralRole.Mentor, ReferralProgressionType.TraineeReachesLevel10, 1, 30),
            Goal(ReferralRole.Mentor, ReferralProgressionType.TraineeGraduates, 1, emblem: "P1"),
            Goal(ReferralRole.Trainee, ReferralProgressionType.HaveMentor, 1, 10),
            Goal(ReferralRole.Trainee, ReferralProgressionType.ReachLevel, 5, 20),
            Goal(ReferralRole.Trainee, ReferralProgressionType.ReachLevel, 8, emblem: "P2"),
        ],
    };

    /// <param name="emblem">The id of a ready-made one.</param>
    /// <param name="jersey">The same.</param>
    private static ReferralGoal Goal(ReferralRole role, ReferralProgressionType type, int target, int tokens = 0, string? emblem = null,
        string? jersey = null) => new()
    {
        ReferralID = $"{role}{type}{target}", Role = role, Type = type, Target = target, TokenReward = tokens, EmblemReward = emblem, JerseyReward = jersey,
    };

    /// <param name="baseMoney">Of the league level that the club plays in.</param>
    public static Dictionary<int, DailyReward> GetDaily(double baseMoney) => Daily.ToDictionary(
        static day => day.Key, day =>
            day.Value.Reward == "Cash" ? day.Value with { Amount = Math.Round(day.Value.Amount * baseMoney) } : day.Value);

    private static DailyReward Gives(string reward, double amount) => new() { Reward = reward, Amount = amount };
}

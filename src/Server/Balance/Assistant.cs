using Quendrix.Model.Rewards;
using static Quendrix.Model.Rewards.AssistantActivity;
using static Quendrix.Model.Rewards.AssistantActivityType;

namespace Quendrix.Server.Balance;

/// <summary>What the assistant asks for, in the order of a manager's day.</summary>
public static class Assistant
{
    public static readonly Dictionary<AssistantActivityType, AssistantActivity> Activities = new AssistantActivity[]
    {
        new(VisitYourClub, ResetType.Daily, 1, new Goods { Xp = 5, RestPacks = 1 }),
        new(HoldTrainingSession1Time, ResetType.Daily, 1, new Goods { Xp = 5, RestPacks = 1 }),
        new(HoldTrainingSession2Time, ResetType.Daily, 2, new Goods { Xp = 5, RestPacks = 2 }),
        new(HoldTrainingSession3Time, ResetType.Daily, 3, new Goods { Xp = 10, RestPacks = 3 }),
        new(HoldTrainingSession4Time, ResetType.Daily, 4, new Goods { Xp = 10, MoralePacks = 1 }),
        new(ReceiveTrainingReward, ResetType.Daily, 1, new Goods { Xp = 5, Cash = 0.2m }),
        new(WatchLeagueMatch, ResetType.Daily, 1, new Goods { Xp = 10, MoralePacks = 1 }),
        new(ClaimCupReward1Time, ResetType.Daily, 1, new Goods { Xp = 5, Cash = 0.2m }),
        new(ClaimCupReward2Time, ResetType.Daily, 2, new Goods { Xp = 5, HealthPacks = 1 }),
        new(ClaimCupReward3Time, ResetType.Daily, 3, new Goods { Xp = 10, Cash = 0.3m }),
        new(ClaimCupReward15Time, ResetType.Weekly, 15, new Goods { Xp = 60, Tokens = 5 }),
        new(UpgradeBuilding, ResetType.Repeatable, 1, new Goods { Xp = 15, Tokens = 1 }),
        new(LevelUp, ResetType.Repeatable, 1, new Goods { Tokens = 3, MoralePacks = 1 }),
    }.ToDictionary(static activity => activity.Type);
}

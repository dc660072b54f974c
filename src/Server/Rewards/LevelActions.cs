using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;
using static Quendrix.Model.Rewards.AssistantActivityType;

namespace Quendrix.Server.Rewards;

/// <summary>What the assistant asks a manager to do, and the level that he reaches by it.</summary>
public sealed class LevelActions : Feature
{
    private const int LevelsAhead = 5;

    private List<AssistantTask> Tasks => AssistantTasks.Open(Work, ClubId).Tasks;

    /// <summary>
    /// In the order of a manager's day. Of tasks that build on each other the next one is told, and those whose rewards wait.
    /// </summary>
    public ManagerLevelContentReply GetManagerLevelContent()
    {
        var tasks = Tasks.FindAll(IsShown).ToLookup(static task => task.Type);
        return new ManagerLevelContentReply(
            [
                .. Balance.Assistant.Activities.Keys.SelectMany(type => tasks[type]).Select(Describe),
            ], AllianceName: Alliance.Alliances.Of(Work, ClubId)?.Name ?? "",
            [.. Enumerable.Range(Club.ManagerLevel + 1, LevelsAhead).Select(level => ManagerLevelReward.Of(ManagerLevels.GetReward(Club, level)))]);
    }

    /// <summary>Asked after each login, so it also brings back levels that haven't been celebrated yet.</summary>
    public UnclaimedRewardsReply GetManagerLevelUnclaimedRewardNum() => new(Tasks.Count(static task => task.IsClaimable))
    {
        ManagerLevelInfo = Work.TryLook<LevelsToCelebrate>(ClubId, out var levels) ? RewardsInReplies.Describe(Club, [.. levels.Rewards.Values]) : null,
    };

    /// <summary>The manager has seen that he has reached this level, and those below it.</summary>
    public ServerReply CelebrateManagerLevel(int level)
    {
        if (!Work.TryGet<LevelsToCelebrate>(ClubId, out var levels)) return new ServerReply();
        foreach (var seen in levels.Rewards.Keys.Where(reached => reached <= level).ToList()) levels.Rewards.Remove(seen);
        if (levels.Rewards.Count == 0) Work.Remove<LevelsToCelebrate>(ClubId);
        return new ServerReply();
    }

    /// <summary>The manager looks at his club's page.</summary>
    public ServerReply VisitClub()
    {
        AssistantTasks.Count(Work, ClubId, VisitYourClub);
        return new ServerReply();
    }

    public ServerReply GetManagerLevelInfo() => new()
    {
        ManagerLevelInfo = new ManagerLevelInfo
        {
            Level = Club.ManagerLevel,
            Xp = Club.ManagerXp,
            XpRange = Club.ManagerXpRange,
            CurrentInAppItem = Owned,
            Progress = Tasks.ConvertAll(task => new ManagerLevelAssistantProgress
            {
                Type = task.Type, Num = task.Num, Time = Now, Desc = DescriptionOf(task), rewardId = task.ID,
            }),
        },
    };

    public ManagerLevelClaimReply ClaimManagerLevelReward(Guid rewardId)
    {
        var task = AssistantTasks.Open(Work, ClubId).Claim(rewardId) ?? throw new Refusal("error_reward_claimed");
        var level = Club.ManagerLevel;
        Purse.Receive(Income.ManagerLevel, task.GetReward(Club));
        var reached = Enumerable.Range(level + 1, Club.ManagerLevel - level).Select(next => ManagerLevels.GetReward(Club, next));
        return new ManagerLevelClaimReply(new ManagerLevelClaimResult
        {
            level = Club.ManagerLevel,
            xp = Club.ManagerXp,
            xpRange = Club.ManagerXpRange,
            isLevelUp = Club.ManagerLevel > level,
            levelUpReward = reached.Aggregate(default(Goods), static (sum, reward) => sum + reward).ToRewards(),
            currentInAppItem = Owned,
            referralProgress = Club.ReferralProgress,
        });
    }

    private Dictionary<string, double> Owned => new Goods
    {
        Cash = User.money, Tokens = User.goldCoin, HealthPacks = User.healthPacks, MoralePacks = User.moralePacks, RestPacks = User.recoveryPacks,
    }.ToRewards();

    private bool IsShown(AssistantTask task)
    {
        if (task.IsClaimable) return true;
        if (task.Type == UpgradeBuilding) return Buildings.Suggest(Club) is not null;
        var steps = Array.Find([AssistantTasks.Trainings, AssistantTasks.CupRewards], steps => steps.Contains(task.Type));
        if (steps is null) return true;
        // The first that is open, or the last when all are claimed.
        var next = Tasks.Find(other => !other.IsOld && steps.Contains(other.Type) && !other.IsClaimed);
        return task.Type == (next?.Type ?? steps[^1]);
    }

    private ManagerLevelActivityItem Describe(AssistantTask task) => new()
    {
        Type = task.Type,
        Reset = task.Activity.Reset,
        Desc = DescriptionOf(task),
        Num = task.Num,
        RequiredNum = task.Activity.Num,
        Reward = task.GetReward(Club).ToRewards(),
        RewardId = task.ID,
        ClaimedReward = task.IsClaimed,
        IsOld = task.IsOld,
    };

    private string DescriptionOf(AssistantTask task) => task.Type switch
    {
        UpgradeBuilding when task.IsDone => ManagerLevelUtils.Describe(task.Facility, task.Level),
        UpgradeBuilding when Buildings.Suggest(Club) is var (facility, level) => ManagerLevelUtils.Describe(facility, level),
        LevelUp => ManagerLevelUtils.Describe(task.IsDone ? task.Level : Club.ManagerLevel + 1),
        _ => "",
    };
}

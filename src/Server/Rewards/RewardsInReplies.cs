using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Rewards;

/// <summary>Tells a manager of achievements, tasks and levels that have moved.</summary>
internal sealed class RewardsInReplies : ICompletesReplies
{
    public int Order => 70;

    public ServerReply Complete(ServerReply reply, Work work, ManagerAccount manager)
    {
        new AchievementBook(work, manager).Review();
        if (!work.TryGet<RewardNews>(manager.ClubId, out var news)) return reply;
        if (news.HasProgress) reply = reply with { AchievementProgress = manager.User.AchievementProgressData };
        if (news.Achievements.Count > 0) reply = reply with { UnlockedAchievement = [.. news.Achievements] };
        if (news.Tasks.Count > 0) reply = reply with { ManagerLevelProgressResult = news.Tasks };
        if (news.HasExperience) reply = reply with { ManagerLevelInfo = Describe(work.Look<ClubData>(manager.ClubId), news.Levels) };
        work.Remove<RewardNews>(manager.ClubId);
        return reply;
    }

    public static ManagerLevelInfo Describe(ClubData club, List<ManagerLevelReward> levels) =>
        new() { Level = club.ManagerLevel, Xp = club.ManagerXp, XpRange = club.ManagerXpRange, Reward = levels };
}

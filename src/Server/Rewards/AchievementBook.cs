using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Rewards;

/// <summary>How far a manager is with each family of achievements. Whoever reaches a goal has unlocked it for good.</summary>
internal sealed class AchievementBook(Work work, ManagerAccount manager)
{
    private Dictionary<int, int> Progress => manager.User.AchievementProgressData;

    public int this[AchievementType family] => Progress.GetValueOrDefault((int)family);

    public void Count(AchievementType family, int times = 1) => Set(family, this[family] + times);

    /// <summary>For records: less than before changes nothing.</summary>
    public void Reach(AchievementType family, int progress) => Set(family, Math.Max(this[family], progress));

    public void Set(AchievementType family, int progress)
    {
        if (progress == this[family]) return;
        Progress[(int)family] = progress;
        var news = work.GetOrAdd<RewardNews>(manager.ClubId);
        news.HasProgress = true;
        foreach (var goal in Balance.Achievements.Of(family).Where(goal => goal.Target <= progress))
            if (manager.User.Achievements.TryAdd(goal.ID, AchievementStatus.Unlocked)) news.Achievements.Add(goal.ID);
    }

    /// <summary>Looks at what the club has, however it came by it.</summary>
    public void Review()
    {
        var club = work.Look<ClubData>(manager.ClubId);
        Reach(AchievementType.Architect, Buildings.CountLevels(club));
        Reach(AchievementType.Monumental, club.Ground.GetValueOrDefault(FacilityType.Stadium));
        Reach(AchievementType.MasterAchitect, Buildings.AreComplete(club) ? 1 : 0);
        Reach(AchievementType.WorldFamous, (int)Math.Min(club.LastUnlockedFame, int.MaxValue));
        Reach(AchievementType.Quendrix, (int)Math.Clamp(manager.User.money, 0, int.MaxValue));
    }
}

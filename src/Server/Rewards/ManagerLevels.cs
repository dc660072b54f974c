using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>All experience comes together here, wherever a manager has gained it, and raises him to higher levels.</summary>
internal sealed class ManagerLevels : IHearsOf<ExperienceGained>
{
    public void Hear(Work work, ExperienceGained gained)
    {
        var club = work.Get<ClubData>(gained.Club);
        club.ManagerXp += gained.Xp;
        work.GetOrAdd<RewardNews>(club.ID).HasExperience = true;
        while (club.ManagerXp >= club.ManagerXpRange) Rise(work, club);
    }

    public static Goods GetReward(ClubData club, int level) =>
        Balance.Levels.GetReward(level, Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(club.ClubLevel));

    private static void Rise(Work work, ClubData club)
    {
        club.ManagerXp -= club.ManagerXpRange;
        club.ManagerLevel++;
        club.ManagerXpRange = Balance.Levels.GetRange(club.ManagerLevel);
        if (work.ManagerOf(club.ID) is { } manager)
        {
            var reward = GetReward(club, club.ManagerLevel);
            new Purse(work, manager).Receive(Income.ManagerLevel, reward);
            var told = ManagerLevelReward.Of(reward);
            work.Get<RewardNews>(club.ID).Levels.Add(told);
            work.GetOrAdd<LevelsToCelebrate>(club.ID).Rewards[club.ManagerLevel] = told;
        }
        work.Tell(new ManagerLevelReached(club.ID, club.ManagerLevel));
    }
}

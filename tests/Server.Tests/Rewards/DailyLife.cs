using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.Ground;
using Quendrix.Server.Live;
using Quendrix.Server.Rewards;
using Quendrix.Server.Training;

namespace Quendrix.Server.Tests.Rewards;

/// <summary>What a manager does on a usual day, as far as it brings him experience.</summary>
internal static class DailyLife
{
    private const int DaysPerBuilding = 4;

    /// <returns>His level in the evening.</returns>
    public static int Live(Work work, Guid id, int day)
    {
        var club = work.Get<ClubData>(id);
        AssistantTasks.Count(work, id, AssistantActivityType.VisitYourClub);
        for (var i = 0; i < 3; i++) work.Tell(new TrainingHeld(id, 11));
        work.Tell(new TrainingRewardClaimed(id));
        if (day % 3 > 0) work.Tell(new CupRewardClaimed(id));
        if (day % 2 == 0) work.Tell(new MatchWatched(id, new PlayedMatch()));
        if (day % DaysPerBuilding == 0 && Buildings.Suggest(club) is var (facility, level))
        {
            club.Ground[facility] = level;
            new Purse(work, work.ManagerOf(id)!).Receive(Income.Ground, new Goods { Xp = Balance.Ground.Config.GetFacilityConfig(facility, level)!.XpGain });
            work.Tell(new BuildingRaised(id, facility, level));
        }
        var tasks = AssistantTasks.Open(work, id);
        foreach (var task in tasks.Tasks.Where(static task => task.IsClaimable).ToList())
            new Purse(work, work.ManagerOf(id)!).Receive(Income.ManagerLevel, tasks.Claim(task.ID)!.GetReward(club));
        return club.ManagerLevel;
    }
}

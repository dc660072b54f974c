using Quendrix.Model.Rewards;
using Quendrix.Server.Account;
using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Ground;
using Quendrix.Server.Live;
using Quendrix.Server.Players;
using Quendrix.Server.Training;
using Quendrix.Server.World;
using static Quendrix.Model.Rewards.AssistantActivityType;

namespace Quendrix.Server.Rewards;

/// <summary>Counts what managers do, for their achievements and for the assistant's tasks.</summary>
internal sealed class Counter :
    IHearsOf<ManagerCame>, IHearsOf<TrainingHeld>, IHearsOf<TrainingRewardClaimed>, IHearsOf<MatchWatched>, IHearsOf<CupRewardClaimed>,
    IHearsOf<PlayerSigned>, IHearsOf<PlayersPromoted>, IHearsOf<BuildingRaised>, IHearsOf<ManagerLevelReached>, IHearsOf<SeasonEnded>
{
    public void Hear(Work work, ManagerCame came) => Count(work, came, AchievementType.Responsible);

    public void Hear(Work work, TrainingHeld held)
    {
        Count(work, held, AchievementType.Trainer);
        AssistantTasks.Count(work, held.Club, AssistantTasks.Trainings);
    }

    public void Hear(Work work, TrainingRewardClaimed claimed) => AssistantTasks.Count(work, claimed.Club, ReceiveTrainingReward);

    public void Hear(Work work, MatchWatched watched) => AssistantTasks.Count(work, watched.Club, WatchLeagueMatch);

    public void Hear(Work work, CupRewardClaimed claimed) =>
        AssistantTasks.Count(work, claimed.Club, [.. AssistantTasks.CupRewards, ClaimCupReward15Time]);

    public void Hear(Work work, PlayerSigned signed) => Count(work, signed, AchievementType.Scout);

    public void Hear(Work work, PlayersPromoted promoted) => Count(work, promoted, AchievementType.Agency, promoted.Players);

    public void Hear(Work work, BuildingRaised upgraded) =>
        AssistantTasks.CountUpgrade(work, upgraded.Club, upgraded.Facility, upgraded.Level);

    public void Hear(Work work, ManagerLevelReached reached) => AssistantTasks.CountLevel(work, reached.Club, reached.Level);

    public void Hear(Work work, SeasonEnded ended)
    {
        if (ended.Place == 1) Count(work, ended, AchievementType.Champion);
        var league = work.Look<Model.Account.ClubData>(ended.Club).LeagueID;
        if (work.Look<Schedule>(league).Matches.Where(match => match.IsOf(ended.Club)).All(match => match.IsWonBy(ended.Club)))
            Count(work, ended, AchievementType.Undefeated);
    }

    /// <summary>Clubs of the computer achieve nothing.</summary>
    private static void Count(Work work, Happening happened, AchievementType family, int times = 1)
    {
        if (work.ManagerOf(happened.Club) is { } manager) new AchievementBook(work, manager).Count(family, times);
    }
}

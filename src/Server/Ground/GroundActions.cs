using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Ground;

/// <summary>The club's own buildings. One is raised at a time; it is finished by itself, see <see cref="Builders"/>.</summary>
public sealed class GroundActions : Feature
{
    private static HomeGroundConfig Config => Balance.Ground.Config;

    private bool IsBuilding => Club.CurrentFacilityUpgrade != FacilityType.None;

    private Dictionary<string, DateTime> Rewards => FacilityRewards.Settle(Work, Club, Now);

    public UpgradeReply UpgradeFacility(FacilityType facilityType)
    {
        CheckSeasonNotStarting();
        var isOffered = !Config.IsFacilityDisabled(facilityType) && Club.Ground.ContainsKey(facilityType);
        Refusal.If(!isOffered, "There is no such building.");
        Refusal.If(IsBuilding, "build_one");
        var level = Config.GetFacilityConfig(facilityType, Club.Ground[facilityType])!;
        Refusal.If(level.NextLevel == level.Level || level.NextLevel > Config.GroundLevelLimit, "error_highest_level");
        Refusal.If(Club.ManagerLevel < Config.GetFacilityConfig(facilityType, level.NextLevel)!.ManagerLevel, "error_manager_level");

        Purse.Pay(Expense.Ground, new Goods { Cash = level.NextUpgradeCost });
        (Club.CurrentFacilityUpgrade, Club.FacilityUpgradeDoneDate) = (facilityType, Now.AddMinutes(level.MinuteToUpgrade));
        return new UpgradeReply(Club.FacilityUpgradeDoneDate) { ClubData = Club };
    }

    /// <summary>Finishes the building now, for tokens. One that has been finished meanwhile costs none.</summary>
    public RushReply RushFacility()
    {
        CheckSeasonNotStarting();
        if (!IsBuilding) return Answer(isDone: false);
        Purse.Pay(Expense.Ground, new Goods { Tokens = Config.GetRushCost((Club.FacilityUpgradeDoneDate - Now).TotalMinutes) });
        return Shorten(Club.FacilityUpgradeDoneDate - Now);
    }

    /// <summary>After a video. The name is that which games ask by.</summary>
    public RushReply AccelerateBuilingTime()
    {
        CheckSeasonNotStarting();
        if (!IsBuilding) return Answer(isDone: false);
        TakeVideoOfDay();
        return Shorten(TimeSpan.FromHours(Balance.Rewards.Videos.AccelerateBuildingHour));
    }

    /// <summary>What is due has been settled before; this tells it.</summary>
    public RushReply CheckUpgradeFacility() => Answer(isDone: true);

    public FacilityRewardReply CheckFacilityReward() => new(Rewards) { CurrentInAppItem = User.ItemCounts };

    private RushReply Shorten(TimeSpan time)
    {
        Club.FacilityUpgradeDoneDate -= time;
        new Builders().Settle(Work, ClubId, Now);
        return Answer(isDone: true);
    }

    private RushReply Answer(bool isDone) => new(isDone, Rewards, Club.StadiumCapacity) { ClubData = Club };
}

using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground;

/// <summary>What the manager's club may build, and the builders' orders.</summary>
public static class HomeGroundHelper
{
    private static HomeGroundConfig Config => DataManager.Instance.GroundConfig;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static UserData User => UserManager.Instance.UserData!;

    public static bool IsBuilding => Club.CurrentFacilityUpgrade != FacilityType.None;

    /// <summary>0 for a building that the club doesn't have.</summary>
    public static int GetFacilityLevel(FacilityType facility) => Club.Ground.GetValueOrDefault(facility);

    public static int GetMaxLevel(FacilityType facility) => Config.GetMaxLevel(facility);

    /// <summary>The next level; null at the highest one, and beyond what is offered.</summary>
    public static HomeGroundConfig.FacilityModel? GetNextLevel(FacilityType facility)
    {
        var level = GetFacilityLevel(facility);
        if (Config.GetFacilityConfig(facility, level) is not { } row || row.NextLevel <= level || row.NextLevel > Config.GroundLevelLimit)
            return null;
        return Config.GetFacilityConfig(facility, row.NextLevel);
    }

    /// <summary>The manager has the level that the next one of the building needs.</summary>
    public static bool IsUpgradeUnlocked(FacilityType facility) =>
        GetNextLevel(facility) is { } next && Club.ManagerLevel >= next.ManagerLevel;

    public static bool CanUpgrade(FacilityType facility, bool ignoreCost) =>
        !IsBuilding && IsUpgradeUnlocked(facility) && (ignoreCost || UpgradeCost(facility) <= User.money);

    public static decimal UpgradeCost(FacilityType facility) =>
        Config.GetFacilityConfig(facility, GetFacilityLevel(facility))?.NextUpgradeCost ?? 0;

    /// <summary>Never more than the building takes in all, nor less than nothing.</summary>
    public static double GetCurrentUpgradeRemainingMins()
    {
        if (Config.GetFacilityConfig(Club.CurrentFacilityUpgrade, GetFacilityLevel(Club.CurrentFacilityUpgrade)) is not { } row) return 0;
        return Math.Clamp((Club.FacilityUpgradeDoneDate - DataManager.Instance.ServerTime).TotalMinutes, 0, row.MinuteToUpgrade);
    }

    /// <summary>Tokens that finish the building now.</summary>
    public static int RushCost() => Config.GetRushCost(GetCurrentUpgradeRemainingMins());

    public static bool CanRush() => User.goldCoin >= RushCost();

    /// <summary>The level that all buildings have at least.</summary>
    public static int GetGroundLevel() => GroundState.Facilities.Select(GetFacilityLevel).DefaultIfEmpty(int.MaxValue).Min();

    public static bool IsMaxAllFacility() =>
        Club.Ground.All(static building => Config.IsFacilityDisabled(building.Key) || building.Value >= GetMaxLevel(building.Key));

    public static ServerCall<UpgradeReply> UpgradeFacility(FacilityType facility) =>
        NetworkController.Instance.UpgradeFacility(facility).WithLoader();

    public static ServerCall<RushReply> RushFacility()
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Speed_Up_Upgrade_Time,
            ("facilityName", $"{Club.CurrentFacilityUpgrade}"), ("facilityLevel", GetFacilityLevel(Club.CurrentFacilityUpgrade)),
            ("minsLeft", (int)Math.Ceiling(GetCurrentUpgradeRemainingMins())), ("priceGBars", RushCost()), ("currentGBars", User.goldCoin));
        return TakeRewards(NetworkController.Instance.RushFacility().WithLoader()).Then(static reply =>
        {
            if (reply.Success) AnalyticManager.Instance.Report(AnalyticEventID.RushFacilityUpgradeWithTokens);
        });
    }

    /// <summary>After a video.</summary>
    public static ServerCall<RushReply> AccelerateByAds() => TakeRewards(NetworkController.Instance.AccelerateBuildingTime().WithLoader());

    /// <summary>Nobody waits for the answer.</summary>
    public static ServerCall<RushReply> CheckUpgradeFacility() => TakeRewards(NetworkController.Instance.CheckUpgradeFacility().Quietly());

    private static ServerCall<RushReply> TakeRewards(ServerCall<RushReply> call) => call.Then(static reply =>
    {
        DataManager.Instance.FacilityReward = reply.FacilityReward;
        UserManager.Instance.StartCheckFacilityRewardTimer();
    });
}

using Quendrix.Model.Account;
using Quendrix.Model.Ground;

namespace Quendrix.Server.Rewards;

/// <summary>The buildings of a club, as achievements and tasks see them.</summary>
internal static class Buildings
{
    /// <summary>Those that clubs can have.</summary>
    public static readonly FacilityType[] All =
        [.. Enum.GetValues<FacilityType>().Where(static type => type != FacilityType.None && !Balance.Ground.Config.IsFacilityDisabled(type))];

    /// <summary>How many levels the manager has built.</summary>
    public static int CountLevels(ClubData club) => All.Sum(type => Math.Max(0, LevelOf(club, type) - Balance.Ground.StartLevel));

    public static bool AreComplete(ClubData club) => Array.TrueForAll(All, type => NextOf(club, type) is null);

    /// <summary>What to build next: the level that goes on, or else the cheapest that the manager may build. Null for none.</summary>
    public static (FacilityType Facility, int Level)? Suggest(ClubData club)
    {
        if (club.CurrentFacilityUpgrade != FacilityType.None)
            return (club.CurrentFacilityUpgrade, LevelOf(club, club.CurrentFacilityUpgrade) + 1);
        var possible = All.Where(type => NextOf(club, type)?.ManagerLevel <= club.ManagerLevel).ToList();
        if (possible.Count == 0) return null;
        var cheapest = possible.MinBy(type => LevelOf(club, type));
        return (cheapest, LevelOf(club, cheapest) + 1);
    }

    private static int LevelOf(ClubData club, FacilityType type) => club.Ground.GetValueOrDefault(type);

    private static HomeGroundConfig.FacilityModel? NextOf(ClubData club, FacilityType type) =>
        Balance.Ground.Config.GetFacilityConfig(type, LevelOf(club, type) + 1);
}

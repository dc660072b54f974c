using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Ground;

/// <summary>They work for a manager's club whether somebody looks or not: what is due is finished as if it had been in time.</summary>
internal sealed class Builders : IWorksOverTime
{
    private static HomeGroundConfig Config => Balance.Ground.Config;

    public int Order => 30;

    public void Settle(Work work, Guid clubId, DateTime time)
    {
        var club = work.Look<ClubData>(clubId);
        if (club.CurrentFacilityUpgrade != FacilityType.None && club.FacilityUpgradeDoneDate <= time)
            Finish(work, work.Get<ClubData>(clubId));
    }

    /// <summary>The building stands since the date that was set for it.</summary>
    private static void Finish(Work work, ClubData club)
    {
        // Until now the old building has made its packs.
        FacilityRewards.Settle(work, club, club.FacilityUpgradeDoneDate);
        var facility = club.CurrentFacilityUpgrade;
        var level = Config.GetFacilityConfig(facility, club.Ground[facility])!.NextLevel;
        club.Ground[facility] = level;
        club.CurrentFacilityUpgrade = FacilityType.None;
        club.StadiumCapacity = (int)Config.StadiumFacility[club.Ground[FacilityType.Stadium]].Seat;
        work.Tell(new BuildingRaised(club.ID, facility, level));
        work.Tell(new ExperienceGained(club.ID, Config.GetFacilityConfig(facility, level)!.XpGain));
    }
}

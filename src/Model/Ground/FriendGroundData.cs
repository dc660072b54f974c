using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Ground;

/// <summary>A club's ground as its visitors see it.</summary>
/// <param name="Ground">Level of each building.</param>
/// <param name="FacilityUpgradeDoneDate">Without a construction it is in the past.</param>
/// <param name="ConstructionCoolDownStartTime">When a friend last helped to build here.</param>
/// <param name="ConstructionPlanTicket">Construction plans that the visitor has.</param>
/// <param name="Jersey">What the club wears, and so its ground.</param>
/// <param name="Success">False: a plan came too late, and the visitor has kept it.</param>
public sealed record FriendGroundData(
    Dictionary<FacilityType, int> Ground, FacilityType CurrentFacilityUpgrade, DateTime FacilityUpgradeDoneDate, DateTime ConstructionCoolDownStartTime,
    string StadiumName, int ConstructionPlanTicket, ClubJerseyData? Jersey, bool Success = true) : ServerReply
{
    public string ClubName { get; init; } = "";
}

using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>The ground, its buildings, and the club's money.</summary>
partial class NetworkController
{
    public ServerCall UpgradeFacility(FacilityType facility) =>
        Ask("UpgradeFacility", ("FacilityType", facility), ("clubID", OwnClub.ID));

    public ServerCall RushFacility() => Ask("RushFacility");

    public ServerCall CheckUpgradeFacility() => Ask("CheckUpgradeFacility");

    public ServerCall CheckFacilityReward() => Ask("CheckFacilityReward");

    public ServerCall AccelerateBuildingTime() => Ask("AccelerateBuilingTime", ("clubID", OwnClub.ID));

    public ServerCall RegisterTVRight(TVRightOption option) =>
        Ask("RegisterTVRights", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall CancelTVRight() => Ask("CancelTVRights", ("clubID", OwnClub.ID));

    public ServerCall RegisterSponsorship(SponsorshipOption option) =>
        Ask("RegisterSponsorship", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall GetFinancialRecords() => Ask("GetFinancialRecord");

    public ServerCall SetTicketPrice(IReadOnlyDictionary<CompetitiveType, int> ticketPrice, IReadOnlyDictionary<CompetitiveType, int> winBonus) =>
        Ask("SetTicketPriceWinBonus", ("clubID", OwnClub.ID), ("TicketPrice", ByNumber(ticketPrice)),
            ("WinBonus", ByNumber(winBonus)));
}

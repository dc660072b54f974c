using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The ground, its buildings, and the club's money.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> UpgradeFacility(FacilityType facility) =>
        Ask("UpgradeFacility", ("FacilityType", facility), ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> RushFacility() => Ask("RushFacility");

    public ServerCall<ServerReply> CheckUpgradeFacility() => Ask("CheckUpgradeFacility");

    public ServerCall<FacilityRewardReply> CheckFacilityReward() => Ask<FacilityRewardReply>("CheckFacilityReward");

    public ServerCall<ServerReply> AccelerateBuildingTime() => Ask("AccelerateBuilingTime", ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> RegisterTVRight(TVRightOption option) =>
        Ask("RegisterTVRights", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall<ServerReply> CancelTVRight() => Ask("CancelTVRights", ("clubID", OwnClub.ID));

    public ServerCall<ServerReply> RegisterSponsorship(SponsorshipOption option) =>
        Ask("RegisterSponsorship", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall<ServerReply> GetFinancialRecords() => Ask("GetFinancialRecord");

    public ServerCall<ServerReply> SetTicketPrice(IReadOnlyDictionary<CompetitiveType, int> ticketPrice, IReadOnlyDictionary<CompetitiveType, int> winBonus) =>
        Ask("SetTicketPriceWinBonus", ("clubID", OwnClub.ID), ("TicketPrice", ByNumber(ticketPrice)),
            ("WinBonus", ByNumber(winBonus)));
}

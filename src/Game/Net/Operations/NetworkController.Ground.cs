using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>The ground, its buildings, and the club's money.</summary>
partial class NetworkController
{
    public ServerCall<UpgradeReply> UpgradeFacility(FacilityType facility) =>
        Ask<UpgradeReply>("UpgradeFacility", ("FacilityType", facility), ("clubID", OwnClub.ID));

    public ServerCall<RushReply> RushFacility() => Ask<RushReply>("RushFacility");

    public ServerCall<RushReply> CheckUpgradeFacility() => Ask<RushReply>("CheckUpgradeFacility");

    public ServerCall<FacilityRewardReply> CheckFacilityReward() => Ask<FacilityRewardReply>("CheckFacilityReward");

    public ServerCall<RushReply> AccelerateBuildingTime() => Ask<RushReply>("AccelerateBuilingTime", ("clubID", OwnClub.ID));

    public ServerCall<TVRightsReply> RegisterTVRight(TVRightOption option) =>
        Ask<TVRightsReply>("RegisterTVRights", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall<TVRightsReply> CancelTVRight() => Ask<TVRightsReply>("CancelTVRights", ("clubID", OwnClub.ID));

    public ServerCall<SponsorshipReply> RegisterSponsorship(SponsorshipOption option) =>
        Ask<SponsorshipReply>("RegisterSponsorship", ("clubID", OwnClub.ID), ("option", option));

    public ServerCall<FinancialRecordReply> GetFinancialRecords() => Ask<FinancialRecordReply>("GetFinancialRecord");

    public ServerCall<ServerReply> SetTicketPrice(IReadOnlyDictionary<CompetitiveType, int> ticketPrice, IReadOnlyDictionary<CompetitiveType, int> winBonus) =>
        Ask("SetTicketPriceWinBonus", ("clubID", OwnClub.ID), ("TicketPrice", ByNumber(ticketPrice)),
            ("WinBonus", ByNumber(winBonus)));
}

using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Alliances: members, roles, assignments, sponsors, shop and chat.</summary>
partial class NetworkController
{
    public ServerCall<AlliancePageReply> CreateAlliance(string channelName, string allianceName, string avatar, string description, bool isPublic,
        bool autoAccept,
        int autoAcceptLevel) =>
        Ask<AlliancePageReply>("CreateAlliance", ("ClubID", OwnClub.ID), ("ChannelName", channelName), ("AllianceName", allianceName),
            ("Avatar", avatar), ("Description", description), ("IsPublic", isPublic), ("AutoAccept", autoAccept),
            ("AutoAcceptLevel", autoAcceptLevel));

    public ServerCall<AlliancePageReply> GetAlliance(Guid allianceID, Guid clubID) =>
        Ask<AlliancePageReply>("GetAlliance", ("AllianceID", allianceID), ("ClubID", clubID));

    public ServerCall<ChannelsReply> GetAvailableChannel() => Ask<ChannelsReply>("GetAvailableChannel");

    public ServerCall<AllianceListReply> GetAllianceMember(string channelName) =>
        Ask<AllianceListReply>("GetAllianceMember", ("ChannelName", channelName));

    public ServerCall<ClubAllianceReply> GetClubAllianceData() => Ask<ClubAllianceReply>("GetClubAllianceData", ("ClubID", OwnClub.ID));

    public ServerCall<AllianceMembersReply> GetAllianceMembersInfo(Guid allianceID) =>
        Ask<AllianceMembersReply>("GetAllianceMembersInfo", ("AllianceID", allianceID));

    public ServerCall<AllianceComparisonReply> GetAllianceCompareData(Guid myAllianceID, Guid opponentAllianceID) =>
        Ask<AllianceComparisonReply>("GetAllinceCompareData", ("MyAllianceID", myAllianceID), ("OpponentAllianceID", opponentAllianceID));

    public ServerCall<AllianceReply> JoinAlliance(Guid allianceId) => AskAlliance<AllianceReply>("JoinAlliance", allianceId);

    public ServerCall<AllianceReply> JoinAllianceWithKey(string allianceKey) =>
        Ask<AllianceReply>("JoinAllianceWithKey", ("ClubID", OwnClub.ID), ("AllianceKey", allianceKey));

    public ServerCall<AllianceReply> CancelJoinAlliance(Guid allianceId) => AskAlliance<AllianceReply>("CancelJoinAlliance", allianceId);

    public ServerCall<PendingRequestReply> CheckPendingRequestJoinAlliance() =>
        Ask<PendingRequestReply>("CheckPendingRequestJoinAlliance", ("ClubID", OwnClub.ID));

    public ServerCall<AllianceReply> QuitAlliance() => AskAlliance<AllianceReply>("QuitAlliance", OwnClub.AllianceID);

    public ServerCall<AllianceReply> DissolveAlliance() => AskAlliance<AllianceReply>("DissolveAlliance", OwnClub.AllianceID);

    public ServerCall<AlliancePageReply> UpdateAlliance(string allianceName, string avatar, bool isPublic, bool autoAccept, int minManagerLevelToJoin) =>
        AskAlliance<AlliancePageReply>("UpdateAlliance", OwnClub.AllianceID, ("AllianceName", allianceName),
            ("Avatar", avatar), ("Public", isPublic), ("AutoAccept", autoAccept), ("AutoAcceptLevel", minManagerLevelToJoin));

    public ServerCall<AlliancePageReply> ChangeAllianceDescrption(string recuitmentMessage) =>
        AskAlliance<AlliancePageReply>("ChangeAllianceDescription", OwnClub.AllianceID, ("RecuitmentMessage", recuitmentMessage));

    public ServerCall<AlliancePageReply> SetShowAllianceKeyToMember(bool show) =>
        AskAlliance<AlliancePageReply>("SetAllianceShowKeyToMember", OwnClub.AllianceID, ("Show", show));

    public ServerCall<AlliancePageReply> UpgradeAlliance(int level) =>
        AskAlliance<AlliancePageReply>("UpgradeAlliance", OwnClub.AllianceID, ("Level", level));

    public ServerCall<AlliancePageReply> DonateFund(int fund) =>
        AskAlliance<AlliancePageReply>("DonateFund", OwnClub.AllianceID, ("Fund", fund));

    public ServerCall<AlliancePageReply> AcceptAllianceMember(Guid clubMemberID, bool isAccept) =>
        AskAlliance<AlliancePageReply>("AcceptAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID),
            ("Accept", isAccept));

    public ServerCall<AlliancePageReply> KickAllianceMember(Guid clubMemberID) =>
        AskAlliance<AlliancePageReply>("KickAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<AlliancePageReply> PromoteViceCaptain(Guid clubMemberID) =>
        AskAlliance<AlliancePageReply>("PromoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<AlliancePageReply> DemoteViceCaptain(Guid clubMemberID) =>
        AskAlliance<AlliancePageReply>("DemoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<AlliancePageReply> PromoteCaptain(Guid clubMemberID) =>
        AskAlliance<AlliancePageReply>("PromoteCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<AllianceDemotionReply> CheckDemoteMember() =>
        Ask<AllianceDemotionReply>("CheckDemoteMember", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID));

    public ServerCall<AllianceAssignmentReply> GetAllianceAssignmentContent(Guid allianceId) =>
        AskAlliance<AllianceAssignmentReply>("GetAllianceAssignmentContent", allianceId);

    public ServerCall<AllianceAssignmentReply> ClaimAllianceAssignmentReward(Guid allianceId, AllianceAssignmentType assignmentType, int assignmentId) =>
        AskAlliance<AllianceAssignmentReply>("ClaimAllianceAssignmentReward", allianceId, ("AssignmentType", assignmentType), ("AssignmentId", assignmentId));

    public ServerCall<AllianceSponsorReply> GetAllianceSponsorContent(Guid allianceId) =>
        AskAlliance<AllianceSponsorReply>("GetAllianceSponsorContent", allianceId);

    public ServerCall<AllianceSponsorReply> SignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance<AllianceSponsorReply>("SignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall<AllianceSponsorReply> UnsignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance<AllianceSponsorReply>("UnsignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall<AllianceSponsorReply> ClaimAllianceSponsorReward(Guid allianceId) =>
        AskAlliance<AllianceSponsorReply>("ClaimAllianceSponsorReward", allianceId);

    public ServerCall<AllianceShopReply> GetAllianceShop() => AskAlliance<AllianceShopReply>("GetAllianceShop", OwnClub.AllianceID);

    public ServerCall<AllianceShopReply> BuyAllianceItem(InAppItemType itemType, int amount) =>
        Ask<AllianceShopReply>("BuyAllianceItem", ("ClubID", OwnClub.ID), ("ItemType", itemType), ("Amount", amount));

    public ServerCall<ItemRequestListReply> GetItemRequestList() =>
        Ask<ItemRequestListReply>("GetItemRequestList", ("AllianceID", OwnClub.AllianceID));

    public ServerCall<ItemRequestReply> RequestItem(InAppItemType inAppItemType) =>
        Ask<ItemRequestReply>("RequestItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("ItemType", inAppItemType));

    public ServerCall<ItemGivenReply> GiveItem(Guid giveToMemberClubId) =>
        Ask<ItemGivenReply>("GiveItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("GiveToMemberID", giveToMemberClubId));

    public ServerCall<ItemRequestListReply> GetItemRequest(Guid memberClubID) =>
        Ask<ItemRequestListReply>("GetItemRequest", ("AllianceID", OwnClub.AllianceID), ("MemberID", memberClubID));

    private ServerCall<ServerReply> AskAlliance(string action, Guid alliance, params ReadOnlySpan<(string Key, object? Value)> values) =>
        AskAlliance<ServerReply>(action, alliance, values);

    private ServerCall<T> AskAlliance<T>(string action, Guid alliance, params ReadOnlySpan<(string Key, object? Value)> values) where T : class =>
        Ask<T>(action, [("ClubID", OwnClub.ID), ("AllianceID", alliance), .. values]);
}

using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Alliances: members, roles, assignments, sponsors, shop and chat.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> CreateAlliance(string channelName, string allianceName, string avatar, string description, bool isPublic, bool autoAccept,
        int autoAcceptLevel) =>
        Ask("CreateAlliance", ("ClubID", OwnClub.ID), ("ChannelName", channelName), ("AllianceName", allianceName),
            ("Avatar", avatar), ("Description", description), ("IsPublic", isPublic), ("AutoAccept", autoAccept),
            ("AutoAcceptLevel", autoAcceptLevel));

    public ServerCall<ServerReply> GetAlliance(Guid allianceID, Guid clubID) =>
        Ask("GetAlliance", ("AllianceID", allianceID), ("ClubID", clubID));

    public ServerCall<ServerReply> GetAvailableChannel() => Ask("GetAvailableChannel");

    public ServerCall<ServerReply> GetAllianceMember(string channelName) => Ask("GetAllianceMember", ("ChannelName", channelName));

    public ServerCall<ClubAllianceReply> GetClubAllianceData() => Ask<ClubAllianceReply>("GetClubAllianceData", ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> GetAllianceMembersInfo(Guid allianceID) => Ask("GetAllianceMembersInfo", ("AllianceID", allianceID));

    public ServerCall<ServerReply> GetAllianceCompareData(Guid myAllianceID, Guid opponentAllianceID) =>
        Ask("GetAllinceCompareData", ("MyAllianceID", myAllianceID), ("OpponentAllianceID", opponentAllianceID));

    public ServerCall<ServerReply> JoinAlliance(Guid allianceId) => AskAlliance("JoinAlliance", allianceId);

    public ServerCall<ServerReply> JoinAllianceWithKey(string allianceKey) =>
        Ask("JoinAllianceWithKey", ("ClubID", OwnClub.ID), ("AllianceKey", allianceKey));

    public ServerCall<ServerReply> CancelJoinAlliance(Guid allianceId) => AskAlliance("CancelJoinAlliance", allianceId);

    public ServerCall<ServerReply> CheckPendingRequestJoinAlliance() => Ask("CheckPendingRequestJoinAlliance", ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> QuitAlliance() => AskAlliance("QuitAlliance", OwnClub.AllianceID);

    public ServerCall<ServerReply> DissolveAlliance() => AskAlliance("DissolveAlliance", OwnClub.AllianceID);

    public ServerCall<ServerReply> UpdateAlliance(string allianceName, string avatar, bool isPublic, bool autoAccept, int minManagerLevelToJoin) =>
        AskAlliance("UpdateAlliance", OwnClub.AllianceID, ("AllianceName", allianceName),
            ("Avatar", avatar), ("Public", isPublic), ("AutoAccept", autoAccept), ("AutoAcceptLevel", minManagerLevelToJoin));

    public ServerCall<ServerReply> ChangeAllianceDescrption(string recuitmentMessage) =>
        AskAlliance("ChangeAllianceDescription", OwnClub.AllianceID, ("RecuitmentMessage", recuitmentMessage));

    public ServerCall<ServerReply> SetShowAllianceKeyToMember(bool show) =>
        AskAlliance("SetAllianceShowKeyToMember", OwnClub.AllianceID, ("Show", show));

    public ServerCall<ServerReply> UpgradeAlliance() => AskAlliance("UpgradeAlliance", OwnClub.AllianceID);

    public ServerCall<ServerReply> DonateFund(int fund) => AskAlliance("DonateFund", OwnClub.AllianceID, ("Fund", fund));

    public ServerCall<ServerReply> AcceptAllianceMember(Guid clubMemberID, bool isAccept) =>
        AskAlliance("AcceptAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID),
            ("Accept", isAccept));

    public ServerCall<ServerReply> KickAllianceMember(Guid clubMemberID) =>
        AskAlliance("KickAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<ServerReply> PromoteViceCaptain(Guid clubMemberID) =>
        AskAlliance("PromoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<ServerReply> DemoteViceCaptain(Guid clubMemberID) =>
        AskAlliance("DemoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<ServerReply> PromoteCaptain(Guid clubMemberID) =>
        AskAlliance("PromoteCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall<ServerReply> CheckDemoteMember() => Ask("CheckDemoteMember", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID));

    public ServerCall<ServerReply> GetAllianceAssignmentContent(Guid allianceId) => AskAlliance("GetAllianceAssignmentContent", allianceId);

    public ServerCall<ServerReply> ClaimAllianceAssignmentReward(Guid allianceId, AllianceAssignmentType assignmentType, int assignmentId) =>
        AskAlliance("ClaimAllianceAssignmentReward", allianceId, ("AssignmentType", assignmentType), ("AssignmentId", assignmentId));

    public ServerCall<ServerReply> GetAllianceSponsorContent(Guid allianceId) => AskAlliance("GetAllianceSponsorContent", allianceId);

    public ServerCall<ServerReply> SignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance("SignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall<ServerReply> UnsignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance("UnsignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall<ServerReply> ClaimAllianceSponsorReward(Guid allianceId) => AskAlliance("ClaimAllianceSponsorReward", allianceId);

    public ServerCall<ServerReply> GetAllianceShop() => AskAlliance("GetAllianceShop", OwnClub.AllianceID);

    public ServerCall<ServerReply> BuyAllianceItem(InAppItemType itemType, int amount) =>
        Ask("BuyAllianceItem", ("ClubID", OwnClub.ID), ("ItemType", itemType), ("Amount", amount));

    public ServerCall<ServerReply> GetItemRequestList() => Ask("GetItemRequestList", ("AllianceID", OwnClub.AllianceID));

    public ServerCall<ServerReply> RequestItem(InAppItemType inAppItemType) =>
        Ask("RequestItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("ItemType", inAppItemType));

    public ServerCall<ServerReply> GiveItem(Guid giveToMemberClubId) =>
        Ask("GiveItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("GiveToMemberID", giveToMemberClubId));

    public ServerCall<ServerReply> AddChatMessage(string message, ChatMessageType messageType, Guid? allianceID = null, Guid? clubID = null) =>
        Ask("AddChatMessage", ("ClubID", clubID ?? OwnClub.ID), ("AllianceID", allianceID ?? OwnClub.AllianceID),
            ("MessageType", messageType), ("Message", message));

    public ServerCall<ServerReply> GetChatHistories(Guid allianceId) => Ask("GetChatHistories", ("AllianceID", allianceId));

    public ServerCall<ServerReply> GetChatConfig() => Ask("GetChatConfig");

    public ServerCall<ServerReply> GetItemRequest(Guid memberClubID) =>
        Ask("GetItemRequest", ("AllianceID", OwnClub.AllianceID), ("MemberID", memberClubID));

    private ServerCall<ServerReply> AskAlliance(string action, Guid alliance, params ReadOnlySpan<(string Key, object? Value)> values) =>
        Ask(action, [("ClubID", OwnClub.ID), ("AllianceID", alliance), .. values]);
}

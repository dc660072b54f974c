using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Configuration;
using Quendrix.Model.Social;

namespace Quendrix.Game.Net;

/// <summary>Alliances: members, roles, assignments, sponsors, shop and chat.</summary>
partial class NetworkController
{
    public ServerCall CreateAlliance(string channelName, string allianceName, string avatar, string description, bool isPublic, bool autoAccept,
        int autoAcceptLevel) =>
        Ask("CreateAlliance", ("ClubID", OwnClub.ID), ("ChannelName", channelName), ("AllianceName", allianceName),
            ("Avatar", avatar), ("Description", description), ("IsPublic", isPublic), ("AutoAccept", autoAccept),
            ("AutoAcceptLevel", autoAcceptLevel));

    public ServerCall GetAlliance(Guid allianceID, Guid clubID) =>
        Ask("GetAlliance", ("AllianceID", allianceID), ("ClubID", clubID));

    public ServerCall GetAvailableChannel() => Ask("GetAvailableChannel");

    public ServerCall GetAllianceMember(string channelName) => Ask("GetAllianceMember", ("ChannelName", channelName));

    public ServerCall GetClubAllianceData() => Ask("GetClubAllianceData", ("ClubID", OwnClub.ID));

    public ServerCall GetAllianceMembersInfo(Guid allianceID) => Ask("GetAllianceMembersInfo", ("AllianceID", allianceID));

    public ServerCall GetAllianceCompareData(Guid myAllianceID, Guid opponentAllianceID) =>
        Ask("GetAllinceCompareData", ("MyAllianceID", myAllianceID), ("OpponentAllianceID", opponentAllianceID));

    public ServerCall JoinAlliance(Guid allianceId) => AskAlliance("JoinAlliance", allianceId);

    public ServerCall JoinAllianceWithKey(string allianceKey) =>
        Ask("JoinAllianceWithKey", ("ClubID", OwnClub.ID), ("AllianceKey", allianceKey));

    public ServerCall CancelJoinAlliance(Guid allianceId) => AskAlliance("CancelJoinAlliance", allianceId);

    public ServerCall CheckPendingRequestJoinAlliance() => Ask("CheckPendingRequestJoinAlliance", ("ClubID", OwnClub.ID));

    public ServerCall QuitAlliance() => AskAlliance("QuitAlliance", OwnClub.AllianceID);

    public ServerCall DissolveAlliance() => AskAlliance("DissolveAlliance", OwnClub.AllianceID);

    public ServerCall UpdateAlliance(string allianceName, string avatar, bool isPublic, bool autoAccept, int minManagerLevelToJoin) =>
        AskAlliance("UpdateAlliance", OwnClub.AllianceID, ("AllianceName", allianceName),
            ("Avatar", avatar), ("Public", isPublic), ("AutoAccept", autoAccept), ("AutoAcceptLevel", minManagerLevelToJoin));

    public ServerCall ChangeAllianceDescrption(string recuitmentMessage) =>
        AskAlliance("ChangeAllianceDescription", OwnClub.AllianceID, ("RecuitmentMessage", recuitmentMessage));

    public ServerCall SetShowAllianceKeyToMember(bool show) =>
        AskAlliance("SetAllianceShowKeyToMember", OwnClub.AllianceID, ("Show", show));

    public ServerCall UpgradeAlliance() => AskAlliance("UpgradeAlliance", OwnClub.AllianceID);

    public ServerCall DonateFund(int fund) => AskAlliance("DonateFund", OwnClub.AllianceID, ("Fund", fund));

    public ServerCall AcceptAllianceMember(Guid clubMemberID, bool isAccept) =>
        AskAlliance("AcceptAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID),
            ("Accept", isAccept));

    public ServerCall KickAllianceMember(Guid clubMemberID) =>
        AskAlliance("KickAllianceMember", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall PromoteViceCaptain(Guid clubMemberID) =>
        AskAlliance("PromoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall DemoteViceCaptain(Guid clubMemberID) =>
        AskAlliance("DemoteViceCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall PromoteCaptain(Guid clubMemberID) =>
        AskAlliance("PromoteCaptain", OwnClub.AllianceID, ("ClubMemberID", clubMemberID));

    public ServerCall CheckDemoteMember() => Ask("CheckDemoteMember", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID));

    public ServerCall GetAllianceAssignmentContent(Guid allianceId) => AskAlliance("GetAllianceAssignmentContent", allianceId);

    public ServerCall ClaimAllianceAssignmentReward(Guid allianceId, AllianceAssignmentType assignmentType, int assignmentId) =>
        AskAlliance("ClaimAllianceAssignmentReward", allianceId, ("AssignmentType", assignmentType), ("AssignmentId", assignmentId));

    public ServerCall GetAllianceSponsorContent(Guid allianceId) => AskAlliance("GetAllianceSponsorContent", allianceId);

    public ServerCall SignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance("SignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall UnsignAllianceSponsor(Guid allianceId, string sponsorDescription) =>
        AskAlliance("UnsignAllianceSponsor", allianceId, ("SponsorDescription", sponsorDescription));

    public ServerCall ClaimAllianceSponsorReward(Guid allianceId) => AskAlliance("ClaimAllianceSponsorReward", allianceId);

    public ServerCall GetAllianceShop() => AskAlliance("GetAllianceShop", OwnClub.AllianceID);

    public ServerCall BuyAllianceItem(InAppItemType itemType, int amount) =>
        Ask("BuyAllianceItem", ("ClubID", OwnClub.ID), ("ItemType", itemType), ("Amount", amount));

    public ServerCall GetItemRequestList() => Ask("GetItemRequestList", ("AllianceID", OwnClub.AllianceID));

    public ServerCall RequestItem(InAppItemType inAppItemType) =>
        Ask("RequestItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("ItemType", inAppItemType));

    public ServerCall GiveItem(Guid giveToMemberClubId) =>
        Ask("GiveItem", ("AllianceID", OwnClub.AllianceID), ("ClubID", OwnClub.ID), ("GiveToMemberID", giveToMemberClubId));

    public ServerCall AddChatMessage(string message, ChatMessageType messageType, Guid? allianceID = null, Guid? clubID = null) =>
        Ask("AddChatMessage", ("ClubID", clubID ?? OwnClub.ID), ("AllianceID", allianceID ?? OwnClub.AllianceID),
            ("MessageType", messageType), ("Message", message));

    public ServerCall GetChatHistories(Guid allianceId) => Ask("GetChatHistories", ("AllianceID", allianceId));

    public ServerCall GetChatConfig() => Ask("GetChatConfig");

    public ServerCall GetItemRequest(Guid memberClubID) =>
        Ask("GetItemRequest", ("AllianceID", OwnClub.AllianceID), ("MemberID", memberClubID));

    private ServerCall AskAlliance(string action, Guid alliance, params ReadOnlySpan<(string Key, object? Value)> values) =>
        Ask(action, [("ClubID", OwnClub.ID), ("AllianceID", alliance), .. values]);
}

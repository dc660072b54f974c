using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Friends, mentors and trainees.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> GetFriendList(Guid clubID) => Ask("GetFriendList", ("ClubId", clubID));

    public ServerCall<ServerReply> SearchFriendByClubName(string toSearchClubName) =>
        Ask("SearchFriendByClubName", ("ClubId", OwnClub.ID), ("AllianceId", OwnClub.AllianceID), ("ClubName", toSearchClubName));

    public ServerCall<ServerReply> AddFacebookFriends(IEnumerable<string> fbIDList) =>
        Ask("AddFacebookFriends", ("ClubId", OwnClub.ID), ("FBFriends", fbIDList));

    public ServerCall<ServerReply> RequestFriend(Guid friendClubID) =>
        Ask("RequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<ServerReply> AcceptFriend(Guid friendClubID, bool acceptFriend) =>
        Ask("AcceptFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID), ("AcceptFriend", acceptFriend));

    public ServerCall<ServerReply> RemoveFriend(Guid friendClubID) =>
        Ask("RemoveFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<ServerReply> CancelRequestFriend(Guid friendClubID) =>
        Ask("CancelRequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<FriendDetailsReply> GetSpecificFriendDetails(IEnumerable<Guid> clubIDList) =>
        Ask<FriendDetailsReply>("GetSpecificFriendDetails", ("AllianceID", OwnClub.AllianceID), ("FriendList", clubIDList));

    public ServerCall<ServerReply> GetFriendHomeGround(Guid friendClubID) => Ask("GetFriendHomeGround", ("FriendClubId", friendClubID));

    public ServerCall<ServerReply> WatchAdsForConstructionPlan() => Ask("WatchAdsForConstructionPlan");

    public ServerCall<ServerReply> UseConstructionPlan(Guid friendClubID) => Ask("UseConstructionPlan", ("FriendClubId", friendClubID));

    public ServerCall<ServerReply> GetMentorDetail() =>
        Ask("GetMentorDetail", ("mentorClubID", OwnClub.MentorClubID), ("allianceID", OwnClub.AllianceID));

    public ServerCall<ServerReply> GetTraineeDetails() => Ask("GetTraineeDetail", ("clubID", OwnClub.ID), ("allianceID", OwnClub.AllianceID));

    public ServerCall<ServerReply> ClaimReferralReward(string referralRewardID) =>
        Ask("ClaimReferralReward", ("clubID", OwnClub.ID), ("rewardID", referralRewardID));
}

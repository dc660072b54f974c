using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>Friends, mentors and trainees.</summary>
partial class NetworkController
{
    public ServerCall GetFriendList(Guid clubID) => Ask("GetFriendList", ("ClubId", clubID));

    public ServerCall SearchFriendByClubName(string toSearchClubName) =>
        Ask("SearchFriendByClubName", ("ClubId", OwnClub.ID), ("AllianceId", OwnClub.AllianceID), ("ClubName", toSearchClubName));

    public ServerCall AddFacebookFriends(IEnumerable<string> fbIDList) =>
        Ask("AddFacebookFriends", ("ClubId", OwnClub.ID), ("FBFriends", fbIDList));

    public ServerCall RequestFriend(Guid friendClubID) =>
        Ask("RequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall AcceptFriend(Guid friendClubID, bool acceptFriend) =>
        Ask("AcceptFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID), ("AcceptFriend", acceptFriend));

    public ServerCall RemoveFriend(Guid friendClubID) =>
        Ask("RemoveFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall CancelRequestFriend(Guid friendClubID) =>
        Ask("CancelRequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall GetSpecificFriendDetails(IEnumerable<Guid> clubIDList) =>
        Ask("GetSpecificFriendDetails", ("AllianceID", OwnClub.AllianceID), ("FriendList", clubIDList));

    public ServerCall GetFriendHomeGround(Guid friendClubID) => Ask("GetFriendHomeGround", ("FriendClubId", friendClubID));

    public ServerCall WatchAdsForConstructionPlan() => Ask("WatchAdsForConstructionPlan");

    public ServerCall UseConstructionPlan(Guid friendClubID) => Ask("UseConstructionPlan", ("FriendClubId", friendClubID));

    public ServerCall GetMentorDetail() =>
        Ask("GetMentorDetail", ("mentorClubID", OwnClub.MentorClubID), ("allianceID", OwnClub.AllianceID));

    public ServerCall GetTraineeDetails() => Ask("GetTraineeDetail", ("clubID", OwnClub.ID), ("allianceID", OwnClub.AllianceID));

    public ServerCall ClaimReferralReward(string referralRewardID) =>
        Ask("ClaimReferralReward", ("clubID", OwnClub.ID), ("rewardID", referralRewardID));
}

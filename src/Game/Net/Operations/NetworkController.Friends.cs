using Quendrix.Model.Ground;
using Quendrix.Model.Social;

namespace Quendrix.Game.Net;

/// <summary>Friends, mentors and trainees.</summary>
partial class NetworkController
{
    public ServerCall<FriendListReply> GetFriendList(Guid clubID) => Ask<FriendListReply>("GetFriendList", ("ClubId", clubID));

    public ServerCall<FriendSearchReply> SearchFriendByClubName(string toSearchClubName) =>
        Ask<FriendSearchReply>("SearchFriendByClubName", ("ClubId", OwnClub.ID), ("AllianceId", OwnClub.AllianceID), ("ClubName", toSearchClubName));

    public ServerCall<FriendListReply> AddFacebookFriends(IEnumerable<string>? fbIDList) =>
        Ask<FriendListReply>("AddFacebookFriends", ("ClubId", OwnClub.ID), ("FBFriends", fbIDList));

    public ServerCall<FriendRequestReply> RequestFriend(Guid friendClubID) =>
        Ask<FriendRequestReply>("RequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<FriendAnswerReply> AcceptFriend(Guid friendClubID, bool acceptFriend) =>
        Ask<FriendAnswerReply>("AcceptFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID), ("AcceptFriend", acceptFriend));

    public ServerCall<FriendListReply> RemoveFriend(Guid friendClubID) =>
        Ask<FriendListReply>("RemoveFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<FriendRequestReply> CancelRequestFriend(Guid friendClubID) =>
        Ask<FriendRequestReply>("CancelRequestFriend", ("ClubId", OwnClub.ID), ("FriendClubId", friendClubID));

    public ServerCall<FriendDetailsReply> GetSpecificFriendDetails(IEnumerable<Guid> clubIDList) =>
        Ask<FriendDetailsReply>("GetSpecificFriendDetails", ("AllianceID", OwnClub.AllianceID), ("FriendList", clubIDList));

    public ServerCall<FriendGroundData> GetFriendHomeGround(Guid friendClubID) =>
        Ask<FriendGroundData>("GetFriendHomeGround", ("FriendClubId", friendClubID));

    public ServerCall<PlanReply> WatchAdsForConstructionPlan() => Ask<PlanReply>("WatchAdsForConstructionPlan");

    public ServerCall<FriendGroundData> UseConstructionPlan(Guid friendClubID) =>
        Ask<FriendGroundData>("UseConstructionPlan", ("FriendClubId", friendClubID));

    public ServerCall<MentorReply> GetMentorDetail() =>
        Ask<MentorReply>("GetMentorDetail", ("mentorClubID", OwnClub.MentorClubID), ("allianceID", OwnClub.AllianceID));

    public ServerCall<TraineesReply> GetTraineeDetails() =>
        Ask<TraineesReply>("GetTraineeDetail", ("clubID", OwnClub.ID), ("allianceID", OwnClub.AllianceID));

    public ServerCall<ReferralRewardReply> ClaimReferralReward(string referralRewardID) =>
        Ask<ReferralRewardReply>("ClaimReferralReward", ("clubID", OwnClub.ID), ("rewardID", referralRewardID));

    /// <summary>For developers: asks for all that friends can do, each time about nobody.</summary>
    public void TestMethodForFriendRequests()
    {
        GetFriendList(Guid.Empty).Quietly();
        SearchFriendByClubName("").Quietly();
        AddFacebookFriends(null).Quietly();
        RequestFriend(Guid.Empty).Quietly();
        AcceptFriend(Guid.Empty, acceptFriend: true).Quietly();
        RemoveFriend(Guid.Empty).Quietly();
        CancelRequestFriend(Guid.Empty).Quietly();
        WatchAdsForConstructionPlan().Quietly();
        GetMentorDetail().Quietly();
        GetTraineeDetails().Quietly();
    }
}

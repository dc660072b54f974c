using Quendrix.Model.Rewards;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Packs, adverts, rewards, manager level and sponsors.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> PurchasePackage(string packageName) =>
        Ask("PurchaseInAppPackage", ("PackageName", packageName), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall<ServerReply> WatchVideoAds(string placementName) =>
        Ask("WatchVideoAds", ("LeagueLevel", OwnClub.ClubLevel), ("PlacementName", placementName));

    public ServerCall<ServerReply> GetDailyRewards() => Ask("GetDailyReward");

    public ServerCall<DailyRewardReply> ClaimDailyRewards(int rewardIndex, int multiply) =>
        Ask<DailyRewardReply>("ClaimDailyReward", ("RewardIndex", rewardIndex), ("Multiplier", multiply));

    public ServerCall<ServerReply> ClaimCompensateReward(object compensation) =>
        Ask("ClaimCompensateReward", ("CompensateReward", compensation));

    public ServerCall<RewardReply> ClaimFacebookLoginReward() => Ask<RewardReply>("ClaimFacebookLoginReward");

    public ServerCall<RewardReply> ClaimDiscordReward() => Ask<RewardReply>("ClaimDiscordReward");

    public ServerCall<ServerReply> ClaimHomePageReward() => Ask("ClaimHomePageReward", ("userID", OwnUser.ID));

    public ServerCall<UnclaimedRewardsReply> GetUnclaimedManagerLevelRewardNum() =>
        Ask<UnclaimedRewardsReply>("GetManagerLevelUnclaimedRewardNum", ("clubId", OwnClub.ID));

    public ServerCall<ServerReply> GetManagerLevelInfo() => Ask("GetManagerLevelInfo", ("clubId", OwnClub.ID));

    public ServerCall<ManagerLevelContentReply> GetManagerLevelContent() => Ask<ManagerLevelContentReply>("GetManagerLevelContent", ("clubId", OwnClub.ID));

    public ServerCall<ManagerLevelClaimReply> ClaimManagerLevelReward(Guid rewardId) =>
        Ask<ManagerLevelClaimReply>("ClaimManagerLevelReward", ("clubId", OwnClub.ID), ("rewardId", rewardId));

    public ServerCall<ServerReply> GetSponsorReward() => Ask("GetSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<ServerReply> ClaimSponsorReward() => Ask("ClaimSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<ServerReply> WatchAdsRefreshSponsorReward() => Ask("WatchAdsRefreshSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<ServerReply> WatchSponsorRewardAds() => Ask("WatchSponsorRewardAds", ("userID", OwnUser.ID));

    public ServerCall<ShareCountReply> AddTotalFbShare() => Ask<ShareCountReply>("AddTotalFbShare");

    public ServerCall<ServerReply> GetTotalFbShare() => Ask("GetTotalFbShare");
}

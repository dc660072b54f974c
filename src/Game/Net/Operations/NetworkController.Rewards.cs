using Quendrix.Model.Account;

namespace Quendrix.Game.Net;

/// <summary>Packs, adverts, rewards, manager level and sponsors.</summary>
partial class NetworkController
{
    public ServerCall PurchasePackage(string packageName) =>
        Ask("PurchaseInAppPackage", ("PackageName", packageName), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall WatchVideoAds(string placementName) =>
        Ask("WatchVideoAds", ("LeagueLevel", OwnClub.ClubLevel), ("PlacementName", placementName));

    public ServerCall GetDailyRewards() => Ask("GetDailyReward");

    public ServerCall ClaimDailyRewards(int rewardIndex, int multiply) =>
        Ask("ClaimDailyReward", ("RewardIndex", rewardIndex), ("Multiplier", multiply));

    public ServerCall ClaimCompensateReward(object compensation) =>
        Ask("ClaimCompensateReward", ("CompensateReward", compensation));

    public ServerCall ClaimFacebookLoginReward() => Ask("ClaimFacebookLoginReward");

    public ServerCall ClaimDiscordReward() => Ask("ClaimDiscordReward");

    public ServerCall ClaimHomePageReward() => Ask("ClaimHomePageReward", ("userID", OwnUser.ID));

    public ServerCall GetUnclaimedManagerLevelRewardNum() => Ask("GetManagerLevelUnclaimedRewardNum", ("clubId", OwnClub.ID));

    public ServerCall GetManagerLevelInfo() => Ask("GetManagerLevelInfo", ("clubId", OwnClub.ID));

    public ServerCall GetManagerLevelContent() => Ask("GetManagerLevelContent", ("clubId", OwnClub.ID));

    public ServerCall ClaimManagerLevelReward(Guid rewardId) =>
        Ask("ClaimManagerLevelReward", ("clubId", OwnClub.ID), ("rewardId", rewardId));

    public ServerCall GetSponsorReward() => Ask("GetSponsorReward", ("userID", OwnUser.ID));

    public ServerCall ClaimSponsorReward() => Ask("ClaimSponsorReward", ("userID", OwnUser.ID));

    public ServerCall WatchAdsRefreshSponsorReward() => Ask("WatchAdsRefreshSponsorReward", ("userID", OwnUser.ID));

    public ServerCall WatchSponsorRewardAds() => Ask("WatchSponsorRewardAds", ("userID", OwnUser.ID));

    public ServerCall AddTotalFbShare() => Ask("AddTotalFbShare");

    public ServerCall GetTotalFbShare() => Ask("GetTotalFbShare");
}

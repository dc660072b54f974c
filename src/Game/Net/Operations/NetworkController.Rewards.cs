using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Packs, adverts, rewards, manager level and sponsors.</summary>
partial class NetworkController
{
    public ServerCall<ServerReply> PurchasePackage(string packageName) =>
        Ask("PurchaseInAppPackage", ("PackageName", packageName), ("LeagueLevel", OwnClub.ClubLevel));

    public ServerCall<ServerReply> BuySpecialPack(string packID) => Ask("BuySpecialPack", ("PackID", packID));

    public ServerCall<ServerReply> WatchVideoAds(string placementName) =>
        Ask("WatchVideoAds", ("LeagueLevel", OwnClub.ClubLevel), ("PlacementName", placementName));

    public ServerCall<DailyCalendarReply> GetDailyRewards() => Ask<DailyCalendarReply>("GetDailyReward");

    public ServerCall<DailyRewardReply> ClaimDailyRewards(int rewardIndex, int multiply) =>
        Ask<DailyRewardReply>("ClaimDailyReward", ("RewardIndex", rewardIndex), ("Multiplier", multiply));

    public ServerCall<CompensationReply> ClaimCompensateReward(CompensationModel compensation) =>
        Ask<CompensationReply>("ClaimCompensateReward", ("CompensateReward", compensation));

    public ServerCall<RewardReply> ClaimFacebookLoginReward() => Ask<RewardReply>("ClaimFacebookLoginReward");

    public ServerCall<RewardReply> ClaimDiscordReward() => Ask<RewardReply>("ClaimDiscordReward");

    public ServerCall<HomePageRewardReply> ClaimHomePageReward() => Ask<HomePageRewardReply>("ClaimHomePageReward", ("userID", OwnUser.ID));

    public ServerCall<UnclaimedRewardsReply> GetUnclaimedManagerLevelRewardNum() =>
        Ask<UnclaimedRewardsReply>("GetManagerLevelUnclaimedRewardNum", ("clubId", OwnClub.ID));

    public ServerCall<ServerReply> CelebrateManagerLevel(int level) => Ask("CelebrateManagerLevel", ("level", level));

    public ServerCall<ServerReply> GetManagerLevelInfo() => Ask("GetManagerLevelInfo", ("clubId", OwnClub.ID));

    public ServerCall<ManagerLevelContentReply> GetManagerLevelContent() =>
        Ask<ManagerLevelContentReply>("GetManagerLevelContent", ("clubId", OwnClub.ID));

    public ServerCall<ManagerLevelClaimReply> ClaimManagerLevelReward(Guid rewardId) =>
        Ask<ManagerLevelClaimReply>("ClaimManagerLevelReward", ("clubId", OwnClub.ID), ("rewardId", rewardId));

    public ServerCall<SponsorRewardReply> GetSponsorReward() => Ask<SponsorRewardReply>("GetSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<ClaimSponsorRewardReply> ClaimSponsorReward() =>
        Ask<ClaimSponsorRewardReply>("ClaimSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<SponsorRewardReply> WatchAdsRefreshSponsorReward() =>
        Ask<SponsorRewardReply>("WatchAdsRefreshSponsorReward", ("userID", OwnUser.ID));

    public ServerCall<SponsorRewardReply> WatchSponsorRewardAds() =>
        Ask<SponsorRewardReply>("WatchSponsorRewardAds", ("userID", OwnUser.ID));

    public ServerCall<ShareCountReply> AddTotalFbShare() => Ask<ShareCountReply>("AddTotalFbShare");

    public ServerCall<ShareCountReply> GetTotalFbShare() => Ask<ShareCountReply>("GetTotalFbShare");
}

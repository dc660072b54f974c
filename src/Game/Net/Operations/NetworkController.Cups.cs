using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Social;

namespace Quendrix.Game.Net;

/// <summary>Cups and leaderboards.</summary>
partial class NetworkController
{
    public ServerCall GetCupLobbyInfo() => Ask("GetCupLobbyInfo", ("clubId", OwnClub.ID));

    public ServerCall GetCupActivityFeed() => Ask("GetCupActivityFeed");

    public ServerCall RequestCupOpponent(Guid cupID) => Ask("RequestCupOpponent", ("clubId", OwnClub.ID), ("cupId", cupID));

    public ServerCall RequestNewCupGame(MatchData matchData, Guid cupID, bool isSkipLiveMatch) =>
        Ask("RequestNewCupGame", ("clubId", OwnClub.ID), ("cupId", cupID), ("matchData", matchData),
            ("isSkipLiveMatch", isSkipLiveMatch));

    public ServerCall GetCupLeaderboard(Guid cupID) => Ask("GetCupLeaderboard", ("cupId", cupID));

    public ServerCall ClaimCupReward(Guid rewardID) =>
        Ask("ClaimUnclaimedReward", ("clubId", OwnClub.ID), ("rewardId", rewardID));

    public ServerCall ClaimCupDailyReward(Guid rewardID, bool isWatchAds) =>
        Ask("ClaimDailyCupReward", ("clubId", OwnClub.ID), ("rewardId", rewardID), ("watchVideo", isWatchAds));

    public ServerCall CheckWorldRankWeeklyCalibration() => Ask("CheckWorkRankWeeklyCalibration");

    public ServerCall GetLeaderboard() => Ask("GetLeaderboard");

    public ServerCall GetLeagueGlobalLeaderboard(Guid allianceID, LeaderBoradType leagueLeaderboardType) =>
        Ask("GetLeagueGlobalLeaderboard", ("AllianceID", allianceID), ("LeagueLeaderboardType", leagueLeaderboardType));

    public ServerCall GetCupGlobalLeaderboard(Guid allianceID, LeaderBoradType cupLeaderboardType) =>
        Ask("GetCupGlobalLeaderboard", ("AllianceID", allianceID), ("CupLeaderboardType", cupLeaderboardType));

    public ServerCall GetAllianceLeaderboard() => Ask("GetAllianceLeaderboard");
}

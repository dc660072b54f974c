using Quendrix.Model.Alliance;
using Quendrix.Model.Cup;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Social;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>Cups and leaderboards.</summary>
partial class NetworkController
{
    public ServerCall<CupLobbyReply> GetCupLobbyInfo() => Ask<CupLobbyReply>("GetCupLobbyInfo", ("clubId", OwnClub.ID));

    public ServerCall<CupFeedReply> GetCupActivityFeed() => Ask<CupFeedReply>("GetCupActivityFeed");

    public ServerCall<CupOpponentReply> RequestCupOpponent(Guid cupID) =>
        Ask<CupOpponentReply>("RequestCupOpponent", ("clubId", OwnClub.ID), ("cupId", cupID));

    public ServerCall<CupGameReply> RequestNewCupGame(MatchData matchData, Guid cupID, bool isSkipLiveMatch) =>
        Ask<CupGameReply>("RequestNewCupGame", ("clubId", OwnClub.ID), ("cupId", cupID), ("matchData", matchData),
            ("isSkipLiveMatch", isSkipLiveMatch));

    public ServerCall<CupLeaderboardReply> GetCupLeaderboard(Guid cupID) => Ask<CupLeaderboardReply>("GetCupLeaderboard", ("cupId", cupID));

    public ServerCall<ServerReply> ClaimCupReward(Guid rewardID) =>
        Ask("ClaimUnclaimedReward", ("clubId", OwnClub.ID), ("rewardId", rewardID));

    public ServerCall<DailyCupRewardReply> ClaimCupDailyReward(Guid rewardID, bool isWatchAds) =>
        Ask<DailyCupRewardReply>("ClaimDailyCupReward", ("clubId", OwnClub.ID), ("rewardId", rewardID), ("watchVideo", isWatchAds));

    public ServerCall<CalibrationReply> CheckWorldRankWeeklyCalibration() => Ask<CalibrationReply>("CheckWorkRankWeeklyCalibration");

    public ServerCall<FameLeaderboardReply> GetLeaderboard() => Ask<FameLeaderboardReply>("GetLeaderboard");

    public ServerCall<LeagueLeaderboardReply> GetLeagueGlobalLeaderboard(Guid allianceID, LeaderBoradType leagueLeaderboardType) =>
        Ask<LeagueLeaderboardReply>("GetLeagueGlobalLeaderboard", ("AllianceID", allianceID), ("LeagueLeaderboardType", leagueLeaderboardType));

    public ServerCall<GlobalCupLeaderboardReply> GetCupGlobalLeaderboard(Guid allianceID, LeaderBoradType cupLeaderboardType) =>
        Ask<GlobalCupLeaderboardReply>("GetCupGlobalLeaderboard", ("AllianceID", allianceID), ("CupLeaderboardType", cupLeaderboardType));

    public ServerCall<AllianceLeaderboardReply> GetAllianceLeaderboard() => Ask<AllianceLeaderboardReply>("GetAllianceLeaderboard");
}

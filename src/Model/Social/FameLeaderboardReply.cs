using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="LeaderboardList">The most famous hundred, and behind them the manager's own club and his friends if they aren't
/// among them.</param>
/// <param name="Statistics">Of the manager's own club.</param>
public sealed record FameLeaderboardReply(List<LeaderboardData> LeaderboardList, ClubStatistics Statistics) : ServerReply;

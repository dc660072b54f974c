using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="LeaderboardList">The most famous hundred, and the manager's own club behind them if it isn't among them.</param>
public sealed record FameLeaderboardReply(List<LeaderboardData> LeaderboardList) : ServerReply;

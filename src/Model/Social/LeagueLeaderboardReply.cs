using Quendrix.Model.Fixtures;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="LeagueLeaderboard">The best first.</param>
public sealed record LeagueLeaderboardReply(List<LeagueLeaderboardData> LeagueLeaderboard) : ServerReply;

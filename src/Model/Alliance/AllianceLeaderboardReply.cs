using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <param name="AllianceLeaderboard">The best first.</param>
public sealed record AllianceLeaderboardReply(List<AllianceLeaderboardData> AllianceLeaderboard) : ServerReply;

using Quendrix.Model.Cup;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="CupLeaderboard">The best first.</param>
public sealed record GlobalCupLeaderboardReply(List<CupLeaderboardData> CupLeaderboard) : ServerReply;

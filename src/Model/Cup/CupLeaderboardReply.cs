using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

public sealed record CupLeaderboardReply(CupLeaderboard Leaderboard) : ServerReply;

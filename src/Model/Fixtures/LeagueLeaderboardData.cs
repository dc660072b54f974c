using Quendrix.Model.Cup;

namespace Quendrix.Model.Fixtures;

/// <summary>A club's row in a ranking by league matches. It tells the change since yesterday too.</summary>
public sealed class LeagueLeaderboardData : CupLeaderboardData
{
    public RankingState RankingState { get; set; }
}

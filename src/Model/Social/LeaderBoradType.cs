namespace Quendrix.Model.Social;

/// <summary>The tables of the global leaderboards.</summary>
public enum LeaderBoradType
{
    LeagueWon,
    LeagueConsecutiveWon,
    CupPlayed,
    CupPlayedToday,
    CupWon,
    CupWonToday,
    AllianceScore,
}

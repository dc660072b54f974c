using Quendrix.Model.Club;

namespace Quendrix.Model.Fixtures;

/// <summary>One row of a global leaderboard.</summary>
public sealed class LeagueLeaderboardData
{
    public Guid ClubID { get; set; }
    public ClubEmblemData? ClubEmblem { get; set; }
    public string ClubName { get; set; } = "";
    public RankingState RankingState { get; set; }
    public bool IsPlayerFriend { get; set; }
    public bool IsPlayerAlliance { get; set; }
    public long CurrentScore { get; set; }
}

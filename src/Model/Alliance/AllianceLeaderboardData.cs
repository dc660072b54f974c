using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Alliance;

/// <summary>A row of the ranking of all alliances.</summary>
public sealed class AllianceLeaderboardData
{
    public Guid AllianceID { get; set; }
    public string AllianceEmblem { get; set; } = "";
    public string AllianceName { get; set; } = "";
    public RankingState RankingState { get; set; }
    public long CurrentScore { get; set; }
}

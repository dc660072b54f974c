namespace Quendrix.Model.Alliance.League;

/// <summary>How good two alliances are that meet next.</summary>
public sealed class AllianceLeagueMatchPreviewData
{
    public Guid HomeAllianceID { get; set; }
    public Guid AwayAllianceID { get; set; }

    /// <summary>The average ability of their line-ups.</summary>
    public float HomeAvgCA { get; set; }
    public float AwayAvgCA { get; set; }
    public float HomeAvgNRR { get; set; }
    public float AwayAvgNRR { get; set; }
    public DateTime MatchStartTime { get; set; }
}

using Quendrix.Model.Live;

namespace Quendrix.Model.Alliance.League;

/// <summary>The club matches of two alliances.</summary>
public sealed class AllianceLeagueDetailModel
{
    public Guid HomeAllianceID { get; set; }
    public Guid AwayAllianceID { get; set; }
    public List<MatchModel> MatchList { get; set; } = [];

    /// <summary>Of those that are over, by match.</summary>
    public Dictionary<Guid, MatchRecordDetail> MatchResult { get; set; } = [];
}

using Quendrix.Model.Account;

namespace Quendrix.Model.Alliance.League;

/// <summary>A match between two clubs, for their alliances.</summary>
public sealed class MatchModel
{
    public Guid ID { get; set; }
    public CompetitiveType CompetitiveType { get; set; } = CompetitiveType.AllianceLeague;
    public Guid HomeClub { get; set; }
    public Guid AwayClub { get; set; }

    /// <summary>Of the league's match days, from 1.</summary>
    public int SeasonDay { get; set; }
    public DateTime Time { get; set; }

    /// <summary>The result is in.</summary>
    public bool MatchDone { get; set; }
}

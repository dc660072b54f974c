using Newtonsoft.Json;
using Quendrix.Model.Alliance.League;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>Where the alliance league stands, and which one the club plays in.</summary>
/// <param name="AllianceLeagueStatus">See <see cref="AllianceLeagueStatusContainer"/>.</param>
public sealed record AllianceLeagueStatusReply(Dictionary<string, int> AllianceLeagueStatus, Guid? AllianceLeagueID) : ServerReply
{
    [JsonIgnore]
    public AllianceLeagueStatusContainer Status => new(AllianceLeagueStatus);
}

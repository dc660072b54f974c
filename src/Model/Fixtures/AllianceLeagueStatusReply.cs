using Quendrix.Model.Alliance;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>Where the alliance league stands, and which one the club plays in.</summary>
public sealed record AllianceLeagueStatusReply(AllianceLeagueStatusReply.Status AllianceLeagueStatus, Guid? AllianceLeagueID) : ServerReply
{
    public readonly record struct Status(AllianceLeagueStatus CurrentPeriod);
}

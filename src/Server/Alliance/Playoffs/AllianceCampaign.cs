using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// What an alliance has in the league: its place there and the squad that its members have lent. It has the alliance's id.
/// </summary>
[Kind("AllianceCampaign")]
public sealed class AllianceCampaign
{
    /// <summary>Empty when it doesn't take part.</summary>
    public Guid League { get; set; }
    public SquadData Squad { get; set; } = new();

    /// <summary>Each player's club.</summary>
    public Dictionary<Guid, Guid> Lenders { get; set; } = [];
}

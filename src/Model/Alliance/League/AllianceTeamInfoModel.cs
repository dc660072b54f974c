using Quendrix.Model.Club;

namespace Quendrix.Model.Alliance.League;

/// <summary>One of the clubs under whose names an alliance plays in the league.</summary>
public sealed class AllianceTeamInfoModel
{
    public Guid ClubID { get; set; }
    public string Name { get; set; } = "";
    public ClubEmblemData Emblem { get; set; } = new();
}

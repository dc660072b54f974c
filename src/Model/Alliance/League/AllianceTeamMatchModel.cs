namespace Quendrix.Model.Alliance.League;

/// <summary>Two alliances that the playoffs bring together. The first has the home side.</summary>
public readonly record struct AllianceTeamMatchModel(Guid AllianceA, Guid AllianceB)
{
    public Guid GetOther(Guid alliance) => alliance == AllianceA ? AllianceB : AllianceA;

    public bool Includes(Guid alliance) => alliance != Guid.Empty && (alliance == AllianceA || alliance == AllianceB);
}

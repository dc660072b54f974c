namespace Quendrix.Model.Alliance.League;

/// <summary>An alliance in the league. It stays there when it is dissolved.</summary>
public sealed class AllianceInfoModel
{
    public Guid AllianceID { get; set; }
    public string Name { get; set; } = "";

    /// <summary>The letter on its badge.</summary>
    public string Avatar { get; set; } = "";

    /// <summary>By club.</summary>
    public Dictionary<Guid, AllianceTeamInfoModel> TeamInfo { get; set; } = [];
}

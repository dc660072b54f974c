namespace Quendrix.Model.Alliance.League;

/// <summary>An alliance as it came into the league. It stays so when it changes later, or is dissolved.</summary>
public sealed class AllianceInfoModel
{
    public Guid AllianceID { get; set; }
    public string Name { get; set; } = "";

    /// <summary>The letter on its badge.</summary>
    public string Avatar { get; set; } = "";

    /// <summary>By club.</summary>
    public Dictionary<Guid, AllianceTeamInfoModel> TeamInfo { get; set; } = [];
}

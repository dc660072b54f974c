namespace Quendrix.Model.Alliance.Sponsors;

/// <summary>The sponsors of an alliance, and what they have gathered for one member.</summary>
public sealed class AllianceSponsorContent
{
    public int AllianceLevel { get; set; }
    public string AllianceName { get; set; } = "";
    public AllianceRole Role { get; set; }
    public List<AllianceSponsorContentItem> Sponsors { get; set; } = [];

    /// <summary>Not claimed yet.</summary>
    public Dictionary<string, double> Rewards { get; set; } = [];
    public DateTime LastRewardUpdate { get; set; }
}

namespace Quendrix.Model.Alliance;

/// <summary>Alliances that speak with each other.</summary>
public sealed class ChannelData
{
    public string Name { get; set; } = "";
    public Dictionary<Guid, bool> AllianceList { get; set; } = [];
    public bool Show { get; set; } = true;
}

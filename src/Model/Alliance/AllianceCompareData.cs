using Quendrix.Model.Club;

namespace Quendrix.Model.Alliance;

/// <summary>What anybody may know of an alliance.</summary>
public sealed class AllianceCompareData
{
    public string AllianceName { get; set; } = "";
    public string AllianceAvatar { get; set; } = "";
    public int AllianceLevel { get; set; }
    public string Channel { get; set; } = "";
    public int AllianceScore { get; set; }
    public int AllianceCurrentMember { get; set; }
    public int AllianceMaxMember { get; set; }
    public string LeaderClubName { get; set; } = "";
    public string LeaderManagerName { get; set; } = "";
    public ClubEmblemData? LeaderEmblem { get; set; }
    public Dictionary<AllianceTrophy, int> AllianceTrophys { get; set; } = [];
}

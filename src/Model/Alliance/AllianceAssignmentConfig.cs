namespace Quendrix.Model.Alliance;

/// <summary>The tasks of single members and of whole alliances.</summary>
public sealed class AllianceAssignmentConfig
{
    public Dictionary<string, IndividualAllianceAssignmentConfig> IndividualAssignment { get; set; } = [];
    public Dictionary<string, GroupAllianceAssignmentConfig> GroupAssignment { get; set; } = [];
    public Dictionary<string, List<string>> GroupAssignmentActivity { get; set; } = [];
}

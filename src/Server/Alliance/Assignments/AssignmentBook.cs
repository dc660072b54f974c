using Quendrix.Model.Alliance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Assignments;

/// <summary>What managers have done for the assignments of their alliance this week. It has the alliance's id.</summary>
[Kind("AssignmentBook")]
public sealed class AssignmentBook
{
    public DateTime Monday { get; set; }
    public Dictionary<GroupAllianceAssignmentType, AssignmentProgress> Group { get; set; } = [];

    /// <summary>The day that <see cref="Members"/> is about.</summary>
    public DateTime Day { get; set; }
    public Dictionary<Guid, Dictionary<IndividualAllianceAssignmentType, AssignmentProgress>> Members { get; set; } = [];
}

namespace Quendrix.Server.Alliance.Assignments;

/// <summary>How far an assignment is.</summary>
public sealed class AssignmentProgress
{
    public int Number { get; set; }
    public DateTime UpdatedTime { get; set; }

    /// <summary>The zero date until then.</summary>
    public DateTime ClaimedTime { get; set; }
}

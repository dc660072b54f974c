using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance.Assignments;

/// <summary>All assignments as they are now, whatever was asked of them.</summary>
public sealed record AllianceAssignmentReply(AllianceError AllianceError, AllianceAssignmentContent Content) : ServerReply;

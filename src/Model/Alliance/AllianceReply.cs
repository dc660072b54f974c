using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>
/// The club asked to join, or joined, or thought better of it. <see cref="ServerReply.ClubData"/> says where that leaves it.
/// </summary>
public record AllianceReply(AllianceError AllianceError) : ServerReply
{
    /// <summary>A manager who has asked to join has done what he wanted, and now waits.</summary>
    [JsonIgnore]
    public override bool IsDone => AllianceError is AllianceError.Success or AllianceError.JoinAllianceWaitForApprove;
}

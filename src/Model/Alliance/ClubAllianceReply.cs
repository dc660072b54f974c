using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>Whether the club is in an alliance, and in which. All of it as texts.</summary>
/// <param name="RemovedFrom">The alliance that has parted with the club since it last asked. It is told once.</param>
/// <param name="DeclinedBy">The alliance that the club had asked to join, and that hasn't taken it in. It is told once too.</param>
/// <param name="AcceptedBy">The alliance that has taken it in. It is told once too.</param>
/// <param name="ReplacedBy">The manager who leads the alliance, for the captain had stayed away. It is told once too.</param>
public sealed record ClubAllianceReply(
    Dictionary<string, string> ClubAllianceData, string? RemovedFrom = null, string? DeclinedBy = null, string? AcceptedBy = null, string? ReplacedBy = null)
    : ServerReply
{
    /// <summary>Others have made the manager captain or vice captain. It is told once too.</summary>
    public AllianceRole? NewRole { get; init; }

    /// <summary>What still waited for him in the alliance that he has left: he has it now. It is told once too.</summary>
    public Goods PaidOut { get; init; }
}

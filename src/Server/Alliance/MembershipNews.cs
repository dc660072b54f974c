using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>What others have decided about a manager and his alliance, and he doesn't know yet. It has his club's id.</summary>
[Kind("Homecoming", CanBeLost = true)]
public sealed class MembershipNews
{
    /// <summary>The alliance that has parted with the club.</summary>
    public string? RemovedFrom { get; set; }

    /// <summary>The alliance that the club had asked to join, and that hasn't taken it in.</summary>
    public string? DeclinedBy { get; set; }

    /// <summary>The alliance that has let the club in.</summary>
    public string? AcceptedBy { get; set; }

    /// <summary>The manager who is captain in his place, for he had stayed away.</summary>
    public string? ReplacedBy { get; set; }

    /// <summary>He is captain or vice captain now.</summary>
    public AllianceRole? Role { get; set; }

    /// <summary>What still waited for him in the alliance that he has left.</summary>
    public Goods PaidOut { get; set; }
}

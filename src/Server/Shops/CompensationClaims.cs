using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>The gifts that a manager has had.</summary>
[Kind("CompensationClaims")]
public sealed class CompensationClaims
{
    public HashSet<string> Names { get; set; } = [];

    /// <summary>The one for coming by an invitation.</summary>
    public bool HasInvitation { get; set; }
}

using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Sponsors;

/// <summary>What an alliance has agreed on with sponsors, and what these have gathered. It has the alliance's id.</summary>
[Kind("SponsorBook")]
public sealed class SponsorBook
{
    /// <summary>The last midnight at which sponsors were paid.</summary>
    public DateTime PaidUntil { get; set; }

    /// <summary>By the sponsor's name.</summary>
    public Dictionary<string, SponsorContract> Contracts { get; set; } = [];

    /// <summary>By member; what nobody has claimed yet.</summary>
    public Dictionary<Guid, Dictionary<string, double>> Rewards { get; set; } = [];
    public DateTime LastRewardUpdate { get; set; }

    public bool IsSigned(string sponsor) => Contracts.GetValueOrDefault(sponsor) is { UnsignedTime: var end } && end == default;
}

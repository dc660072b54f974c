using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Shops;

/// <summary>A sponsor's present is the manager's, with all that videos have added.</summary>
public sealed record ClaimSponsorRewardReply(bool ClaimSuccess) : ServerReply
{
    public int Tokens { get; init; }
    public int Cash { get; init; }
    public int RestCards { get; init; }
    public int HealCards { get; init; }
    public int MoraleCards { get; init; }
    public DateTime NextAvailableClaim { get; init; }

    [JsonIgnore]
    public override bool IsDone => ClaimSuccess;
}

using Quendrix.Model.Wire;

namespace Quendrix.Model.Shops;

/// <param name="ClaimedSuccess">False: the manager has had this gift before, or it isn't for him. That is no failure.</param>
public sealed record CompensationReply(bool ClaimedSuccess) : ServerReply
{
    /// <summary>What he got, by the names of the items.</summary>
    public Dictionary<string, int> Reward { get; init; } = [];
}

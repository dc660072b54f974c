using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>A player of the market has signed.</summary>
public sealed record PurchaseReply(bool Success) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => Success;
}

using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>A premium player has signed, and another one is on offer in his place.</summary>
public sealed record PremiumPurchaseReply(bool Success, SpecialTransferPlayer NewSpecialTransferPlayersData) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => Success;
}

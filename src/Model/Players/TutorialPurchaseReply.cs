using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>Somebody has joined a new manager for nothing.</summary>
public sealed record TutorialPurchaseReply(bool Success, Guid BuyPlayerTutorialID) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => Success;
}

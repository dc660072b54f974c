using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

/// <summary>The players are as fit as before the last cup match.</summary>
public sealed record RestoredConditionReply(bool RestoreSuccess) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => RestoreSuccess;
}

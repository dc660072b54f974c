using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>The club wears another jersey.</summary>
public sealed record ActiveJerseyReply(bool SetActiveJersey) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => SetActiveJersey;
}

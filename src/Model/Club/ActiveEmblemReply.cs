using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Club;

/// <summary>The club shows another emblem.</summary>
public sealed record ActiveEmblemReply(bool SetActiveEmblem) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => SetActiveEmblem;
}

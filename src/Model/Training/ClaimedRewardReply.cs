using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Training;

/// <summary>The sponsor's reward was claimed.</summary>
public sealed record ClaimedRewardReply(bool ClaimedSuccess) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => ClaimedSuccess;
}

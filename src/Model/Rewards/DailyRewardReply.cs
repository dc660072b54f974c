using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Rewards;

/// <summary>The reward of the day was claimed.</summary>
public sealed record DailyRewardReply(bool ClaimedSuccess) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => ClaimedSuccess;
}

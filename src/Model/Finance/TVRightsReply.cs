using Newtonsoft.Json;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Finance;

/// <param name="TVRights">The contract that the club has now.</param>
public sealed record TVRightsReply(bool Success, TVRightModel TVRights) : ServerReply
{
    [JsonIgnore]
    public override bool IsDone => Success;
}

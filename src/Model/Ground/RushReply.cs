using Quendrix.Model.Wire;

namespace Quendrix.Model.Ground;

/// <param name="Success">False: there was nothing left to speed up, and nothing was paid or watched for it.</param>
/// <param name="FacilityReward">Building to when its next reward is due.</param>
public sealed record RushReply(bool Success, Dictionary<string, DateTime> FacilityReward, int StadiumCapacity) : ServerReply;

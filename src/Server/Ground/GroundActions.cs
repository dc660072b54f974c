using Quendrix.Model.Ground;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Ground;

/// <summary>The club's buildings.</summary>
public sealed class GroundActions : Feature
{
    public FacilityRewardReply CheckFacilityReward() =>
        new(FacilityRewards.Settle(Work, Purse, Club)) { CurrentInAppItem = User.ItemCounts };
}

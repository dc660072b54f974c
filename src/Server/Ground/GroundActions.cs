using Quendrix.Server.Actions;

namespace Quendrix.Server.Ground;

/// <summary>The club's buildings.</summary>
public sealed class GroundActions : Feature
{
    public object CheckFacilityReward() => new
    {
        FacilityReward = FacilityRewards.Settle(Work, User, Club),
        CurrentInAppItem = User.ItemCounts,
    };
}

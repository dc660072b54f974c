using Quendrix.Model.Social;

namespace Quendrix.Model.Rewards;

/// <summary>Where a manager stands after he has claimed the reward for a task.</summary>
public sealed class ManagerLevelClaimResult
{
    public int level { get; set; }
    public int xp { get; set; }
    public int xpRange { get; set; }
    public bool isLevelUp { get; set; }
    public Dictionary<string, double> levelUpReward { get; set; } = [];
    public Dictionary<string, double> currentInAppItem { get; set; } = [];
    public Dictionary<ReferralProgressionType, int> referralProgress { get; set; } = [];
}

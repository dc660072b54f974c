namespace Quendrix.Model.Rewards;

/// <summary>The calendar of login rewards and where the manager stands in it.</summary>
public sealed class DailyRewardData
{
    /// <summary>Day, from 0, to its reward.</summary>
    public Dictionary<int, DailyReward> RewardConfig { get; set; } = [];

    /// <summary>The day that is due.</summary>
    public int rewardIndex { get; set; }

    /// <summary>That day's reward was claimed.</summary>
    public bool ClamedReward { get; set; }
}

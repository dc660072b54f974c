namespace Quendrix.Model.Rewards;

/// <summary>What a watched video earns.</summary>
public sealed class VideoAdsConfig
{
    /// <summary>Hours off a construction.</summary>
    public int AccelerateBuildingHour { get; set; }
    public Dictionary<int, int> DailyRewardMultiplyChance { get; set; } = [];
    public Dictionary<int, int> SponsorPackMultiply { get; set; } = [];
    public decimal HomeCashReward { get; set; }

    /// <summary>Factor of the home reward, by how many were claimed before.</summary>
    public List<float> HomeCashRewardMultiply { get; set; } = [];
    public int CupRewardMultiplier { get; set; }
    public float TrainingAdsMultiplier { get; set; }
    public Dictionary<int, int> TrainingRewardMultiply { get; set; } = [];
    public float PreparationBarConditionIncrease { get; set; }
    public int PreparationBarMoraleIncrease { get; set; }

    /// <summary>Cash for the next video on the home page, while there is one.</summary>
    /// <param name="claimed">How many the manager has had today.</param>
    /// <param name="baseMoney">Of the league level that his club plays in.</param>
    public decimal GetHomeReward(int claimed, double baseMoney) =>
        Math.Round((decimal)baseMoney * HomeCashReward * (decimal)HomeCashRewardMultiply.ElementAtOrDefault(claimed));
}

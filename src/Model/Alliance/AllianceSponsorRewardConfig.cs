using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

/// <summary>A sponsor that an alliance can sign.</summary>
public sealed class AllianceSponsorRewardConfig
{
    public AllianceSponsorRewardType Type { get; set; }
    public string Description { get; set; } = "";
    public RewardModel Reward { get; set; }

    /// <summary>Time until the next reward.</summary>
    public int GeneratedTime { get; set; }
    public int Upkeep { get; set; }

    /// <summary>The alliance level it needs.</summary>
    public int UnlockedLevel { get; set; }
}

using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance.Sponsors;

/// <summary>A sponsor that the alliance has, had, or could have.</summary>
public sealed class AllianceSponsorContentItem
{
    /// <summary>The name of the sponsor, by which it is signed.</summary>
    public string Description { get; set; } = "";

    /// <summary>What each member gets at a time.</summary>
    public RewardModel Reward { get; set; }

    /// <summary>Days from one reward to the next.</summary>
    public int GeneratedTime { get; set; }

    /// <summary>What it costs the fund a day, in thousands.</summary>
    public int UpKeep { get; set; }

    /// <summary>The alliance level that it wants.</summary>
    public int UnlockedLevel { get; set; }

    /// <summary>When the next reward comes.</summary>
    public DateTime GiveRewardTime { get; set; }
    public DateTime SignedTime { get; set; }

    /// <summary>The zero date while it is signed.</summary>
    public DateTime UnsignedTime { get; set; }

    [JsonIgnore]
    public bool IsCurrentlySigned => SignedTime != default && UnsignedTime == default;
}

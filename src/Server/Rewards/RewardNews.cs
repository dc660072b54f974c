using Quendrix.Model.Rewards;
using Quendrix.Server.Data;

namespace Quendrix.Server.Rewards;

/// <summary>What has moved for a manager since he was last told. The next reply to him says it, whoever has moved it.</summary>
[Kind("RewardNews", CanBeLost = true)]
public sealed class RewardNews
{
    public bool HasExperience { get; set; }
    public List<ManagerLevelReward> Levels { get; set; } = [];
    public bool HasProgress { get; set; }
    public List<int> Achievements { get; set; } = [];

    /// <summary>Of the assistant.</summary>
    public List<ManagerLevelProgressResult> Tasks { get; set; } = [];
}

using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

public sealed class GroupAllianceAssignmentConfig
{
    public GroupAllianceAssignmentType Type { get; set; }

    /// <summary>How often it takes.</summary>
    public int Num { get; set; }
    public RewardModel Reward { get; set; }
}

using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

public sealed class IndividualAllianceAssignmentConfig
{
    public IndividualAllianceAssignmentType Type { get; set; }

    /// <summary>How much or how often it takes.</summary>
    public int Num { get; set; }
    public RewardModel Reward { get; set; }

    /// <summary>The alliance level it needs.</summary>
    public int UnlockedLevel { get; set; }
}

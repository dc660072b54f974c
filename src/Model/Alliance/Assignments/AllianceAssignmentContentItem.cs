using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance.Assignments;

/// <summary>A task for one member or for all, and how far it is.</summary>
public sealed class AllianceAssignmentContentItem
{
    public AllianceAssignmentType Type { get; set; }

    /// <summary>Of its type, see <see cref="IndividualAllianceAssignmentType"/> and <see cref="GroupAllianceAssignmentType"/>.</summary>
    public int ID { get; set; }
    public int Number { get; set; }
    public int RequiredNum { get; set; }

    /// <summary>The zero date until then.</summary>
    public DateTime ClaimedTime { get; set; }
    public DateTime UpdatedTime { get; set; }
    public RewardModel Reward { get; set; }

    /// <summary>The alliance level that it needs.</summary>
    public int UnlockedLevel { get; set; }

    [JsonIgnore]
    public bool IsFinished => Number >= RequiredNum;

    [JsonIgnore]
    public bool IsClaimed => ClaimedTime != default;
}

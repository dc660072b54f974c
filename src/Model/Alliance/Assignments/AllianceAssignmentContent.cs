namespace Quendrix.Model.Alliance.Assignments;

/// <summary>What a member can do today, and all together this week.</summary>
public sealed class AllianceAssignmentContent
{
    public AllianceRole Role { get; set; }
    public int Level { get; set; }
    public int TotalFavour { get; set; }

    /// <summary>In thousands.</summary>
    public int AllianceFund { get; set; }
    public List<AllianceAssignmentContentItem> IndividualAssignments { get; set; } = [];
    public List<AllianceAssignmentContentItem> GroupAssignments { get; set; } = [];

    public bool CanClaimAny() => IndividualAssignments.Concat(GroupAssignments).Any(CanClaim);

    /// <summary>Rewards of the group go to the fund when a leader claims them.</summary>
    public bool CanClaim(AllianceAssignmentContentItem item) => item is { IsFinished: true, IsClaimed: false } && item.UnlockedLevel <= Level
        && (item.Type == AllianceAssignmentType.Individual || Role is AllianceRole.Captain or AllianceRole.ViceCaptain);
}

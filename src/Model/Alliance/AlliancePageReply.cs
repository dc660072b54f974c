namespace Quendrix.Model.Alliance;

/// <summary>The whole alliance as it is now, whatever was asked of it.</summary>
/// <param name="AllianceMembersInfo">Of the members, and of those who want to be some.</param>
/// <param name="ItemRequestList">By the club that has asked. Those that are filled stay until they expire.</param>
public record AlliancePageReply(
    AllianceError AllianceError, AllianceData Alliance, List<AllianceMemberInfo> AllianceMembersInfo,
    Dictionary<Guid, AllianceItemRequestedModel> ItemRequestList) : AllianceReply(AllianceError)
{
    /// <summary>What the manager may still donate today, in thousands. Null: as much as he has.</summary>
    public int? DonationLimit { get; init; }

    /// <summary>He can claim something for an assignment.</summary>
    public bool HasAssignmentReward { get; init; }

    /// <summary>Sponsors have gathered something for the manager.</summary>
    public bool HasSponsorReward { get; init; }
}

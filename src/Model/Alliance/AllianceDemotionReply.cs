namespace Quendrix.Model.Alliance;

/// <summary>Whether a captain who stayed away was replaced.</summary>
/// <param name="AlliancePromoteMember">Who leads the alliance now; null while the captain does.</param>
public sealed record AllianceDemotionReply(
    AllianceError AllianceError, List<AllianceShortMemberInfo> AllianceKickedMembers, AllianceShortMemberInfo? AlliancePromoteMember,
    AllianceData Alliance, List<AllianceMemberInfo> AllianceMembersInfo) : AllianceReply(AllianceError);

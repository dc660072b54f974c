namespace Quendrix.Model.Chat;

/// <summary>What an alliance tells its members.</summary>
public enum AllianceAnnouncementType
{
    None,
    AllianceLevelUp,
    AllianceSponsorsSigned,
    AllianceSponsorsUnsigned,
    MemberJoined,
    MemberLeft,
    MemberRemoved,
    CaptainReplaced,
    ViceCaptainPromotion,
    ViceCaptainDemotion,
    CaptainRemoved,
}

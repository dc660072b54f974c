namespace Quendrix.Model.Social;

/// <summary>What an entry of the alliance chat tells.</summary>
public enum ChatMessageType
{
    ChatMessage,
    LevelupNotification,
    SponsorSignedNotification,
    SponsorUnsignedNotification,
    MemberJoinedNotification,
    MemberLeftNotification,
    MemberRemovedNotification,
    MemberWonCupNotification,
    MemberItemRequestedNotification,
    AlliancePromotedNotification,
    AllianceDemotedNotification,
    CaptainRemovedNotification,
    CaptainReplacedNotification,
}

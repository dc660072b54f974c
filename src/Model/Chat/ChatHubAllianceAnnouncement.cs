namespace Quendrix.Model.Chat;

/// <summary>Something has changed in the alliance.</summary>
public sealed class ChatHubAllianceAnnouncement() : ChatHubMessageBase(ChatHubMessageBaseType.AllianceAnnouncement)
{
    public AllianceAnnouncementType AnnouncementType { get; set; }
}

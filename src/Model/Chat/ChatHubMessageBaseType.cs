namespace Quendrix.Model.Chat;

/// <summary>The kinds of chat messages.</summary>
public enum ChatHubMessageBaseType
{
    None,
    TextMessage,
    AllianceItemRequest,
    AllianceAnnouncement,
    AllianceNotification,
}

namespace Quendrix.Model.Chat;

/// <summary>Tells the games of the other members to look anew. Nobody reads it, and it isn't kept.</summary>
public sealed class ChatHubAllianceNotification() : ChatHubMessageBase(ChatHubMessageBaseType.AllianceNotification)
{
    public ChatHubNotificationType NotificationType { get; set; }

    /// <summary>Clubs that are no members any more.</summary>
    public List<string> kickedClubNames { get; set; } = [];

    /// <summary>Who was given something.</summary>
    public Guid TargetClubID { get; set; }
}

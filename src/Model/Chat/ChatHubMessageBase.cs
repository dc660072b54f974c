namespace Quendrix.Model.Chat;

/// <summary>What somebody says in the chat, and who he is. Nobody changes a message once it is made.</summary>
public abstract class ChatHubMessageBase(ChatHubMessageBaseType type)
{
    public ChatHubMessageBaseType Type { get; set; } = type;

    /// <summary>When it was written, by the server's clock. With the club it tells one message from another.</summary>
    public DateTime Date { get; set; }
    public Guid SenderClubID { get; set; }
    public string SenderClubName { get; set; } = "";
    public string SenderManagerName { get; set; } = "";

    /// <summary>Null for those without a social account.</summary>
    public string? SenderFBID { get; set; }

    /// <summary>By the names in <see cref="ChatHubMessageKeys"/>.</summary>
    public Dictionary<string, string> CustomParameters { get; set; } = [];

    /// <summary>For a line in a list; empty for all that isn't text.</summary>
    public virtual string GetPreviewText() => "";

    public bool IsSameAs(ChatHubMessageBase other) => other.Date == Date && other.SenderClubID == SenderClubID;
}

namespace Quendrix.Model.Chat;

/// <summary>A text for a friend, the alliance or everybody.</summary>
public sealed class ChatHubTextMessage() : ChatHubMessageBase(ChatHubMessageBaseType.TextMessage)
{
    public enum ReceiverType
    {
        None,
        Direct,
        Alliance,
        Global,
    }

    public ReceiverType Receiver { get; set; }

    /// <summary>The friend's club, the alliance or the channel.</summary>
    public string? ReceiverID { get; set; }

    public string TextMessage { get; set; } = "";

    public override string GetPreviewText() => TextMessage;
}

namespace Quendrix.Model.Chat.Wire;

/// <summary>The game hears a channel from now on. What was said there follows.</summary>
public sealed class ConnectChannelResponseMessage : WireMessage
{
    public string? ChatChannelID;

    /// <summary>So many parts of its history follow.</summary>
    public int TotalChatMessagePackage;
    public ChatChannelType ChannelType;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ChatChannelID);
        fields.Pass(ref TotalChatMessagePackage);
        fields.Pass(ref ChannelType);
    }
}

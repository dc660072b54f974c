namespace Quendrix.Model.Chat.Wire;

/// <summary>A part of a channel's history.</summary>
public sealed class ChatHistoryResponseMessage : WireMessage
{
    /// <summary>From 0.</summary>
    public int Index;
    public ChatChannelType ChannelType;

    /// <summary>A <see cref="ChatHistoryPackage"/> as JSON.</summary>
    public string? Messages;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref Index);
        fields.Pass(ref ChannelType);
        fields.Pass(ref Messages);
    }
}

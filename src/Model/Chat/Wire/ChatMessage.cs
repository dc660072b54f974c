namespace Quendrix.Model.Chat.Wire;

/// <summary>Something that somebody says.</summary>
public sealed class ChatMessage : WireMessage
{
    /// <summary>A <see cref="ChatHubMessageBase"/> as text.</summary>
    public string? Message;
    public ChatChannelType ChatType;

    /// <summary>The friend's club, the alliance or the channel.</summary>
    public string? TargetPlayerIdentifier;

    /// <summary>An alliance remembers only what it is asked to.</summary>
    public bool IsNeededToSave;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref Message);
        fields.Pass(ref ChatType);
        fields.Pass(ref TargetPlayerIdentifier);
        fields.Pass(ref IsNeededToSave);
    }
}

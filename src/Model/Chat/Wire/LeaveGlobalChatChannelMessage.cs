namespace Quendrix.Model.Chat.Wire;

/// <summary>The game hears everybody no more.</summary>
public sealed class LeaveGlobalChatChannelMessage : WireMessage
{
    public string? ChatChannelID;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ChatChannelID);
    }
}

namespace Quendrix.Model.Chat.Wire;

/// <summary>The game hears the alliance no more.</summary>
public sealed class LeaveAllianceChannelMessage : WireMessage
{
    /// <summary>Empty: whichever it hears.</summary>
    public string? ChatChannelID;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ChatChannelID);
    }
}

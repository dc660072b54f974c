namespace Quendrix.Model.Chat.Wire;

/// <summary>Asks to hear an alliance.</summary>
public sealed class JoinAllianceChannelMessage : WireMessage
{
    public string? ChatChannelID;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref ChatChannelID);
    }
}

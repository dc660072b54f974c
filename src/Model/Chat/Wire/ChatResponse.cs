namespace Quendrix.Model.Chat.Wire;

/// <summary>Tells who said something whether it has arrived. Each message gets one, in order.</summary>
public sealed class ChatResponse : WireMessage
{
    public bool IsSendMessageSuccess;

    protected internal override void Pass(WireFields fields)
    {
        fields.Pass(ref IsSendMessageSuccess);
    }
}

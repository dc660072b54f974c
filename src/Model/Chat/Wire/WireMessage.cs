namespace Quendrix.Model.Chat.Wire;

/// <summary>One message of the chat connection.</summary>
public abstract class WireMessage
{
    /// <summary>Names the fields in their order, to be written or read.</summary>
    protected internal virtual void Pass(WireFields fields)
    {
    }
}

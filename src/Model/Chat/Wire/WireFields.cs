namespace Quendrix.Model.Chat.Wire;

/// <summary>Goes over the fields of a message and writes what they hold, or fills them.</summary>
public abstract class WireFields
{
    public abstract void Pass(ref bool value);

    public abstract void Pass(ref int value);

    public abstract void Pass(ref string? value);

    public abstract void Pass(ref List<string> values);

    /// <summary>Travels as a whole number.</summary>
    public void Pass(ref ChatChannelType value)
    {
        var number = (int)value;
        Pass(ref number);
        value = (ChatChannelType)number;
    }

    /// <summary>Travels in one byte, as twice its number.</summary>
    public abstract void Pass(ref FriendOnlineMessageType value);
}

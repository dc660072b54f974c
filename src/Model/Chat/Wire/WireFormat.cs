namespace Quendrix.Model.Chat.Wire;

/// <summary>How chat messages become bytes: two that say which message it is, then its fields.</summary>
public static class WireFormat
{
    /// <summary>Of one text, in bytes.</summary>
    public const int LongestText = short.MaxValue;

    /// <summary>The numbers follow from the names, so a message that is called otherwise here keeps its name there.</summary>
    private static readonly (ushort Id, Type Type, Func<WireMessage> Make)[] Kinds =
    [
        Kind<LoginMessage>("TavrelSoftware.Chat.Demo.LoginMessage"),
        Kind<LoginResponseMessange>("TavrelSoftware.Chat.Demo.LoginResponseMessange"),
        Kind<JoinAllianceChannelMessage>("TavrelSoftware.Chat.Demo.JoinAllianceChannelMessage"),
        Kind<LeaveAllianceChannelMessage>("TavrelSoftware.Chat.Demo.LeaveAllianceChannelMessage"),
        Kind<JoinGlobalChatChannelMessage>("TavrelSoftware.Chat.Demo.JoinGlobalChatChannelMessage"),
        Kind<LeaveGlobalChatChannelMessage>("TavrelSoftware.Chat.Demo.LeaveGlobalChatChannelMessage"),
        Kind<AcceptFriendMessage>("TavrelSoftware.Chat.Demo.AcceptFriendMessage"),
        Kind<RemoveFriendMessage>("TavrelSoftware.Chat.Demo.RemoveFriendMessage"),
        Kind<ConnectChannelResponseMessage>("TavrelSoftware.Chat.Demo.ConnectChannelResponseMessage"),
        Kind<ChatHistoryResponseMessage>("TavrelSoftware.Chat.Demo.ChatHistoryResponseMessage"),
        Kind<UpdateOnlineStatusMessage>("TavrelSoftware.Chat.Demo.UpdateOnlineStatusMessage"),
        Kind<ChatMessage>("TavrelSoftware.Chat.ChatSystem+ChatMessage"),
        Kind<ChatResponse>("TavrelSoftware.Chat.ChatSystem+ChatResponse"),
    ];

    private static readonly Dictionary<Type, ushort> Ids = Kinds.ToDictionary(static kind => kind.Type, static kind => kind.Id);

    private static readonly Dictionary<ushort, Func<WireMessage>> Makers = Kinds.ToDictionary(static kind => kind.Id, static kind => kind.Make);

    /// <exception cref="ArgumentException">A text in it is too long.</exception>
    public static byte[] Write(WireMessage message)
    {
        var writer = new WireWriter(Ids[message.GetType()]);
        message.Pass(writer);
        return writer.Written;
    }

    /// <exception cref="FormatException">The bytes are no whole message, or none that is known.</exception>
    public static WireMessage Read(ReadOnlyMemory<byte> bytes)
    {
        try
        {
            var reader = new WireReader(bytes);
            if (!Makers.TryGetValue(reader.ReadId(), out var make)) throw new FormatException("There is no such message.");
            var message = make();
            message.Pass(reader);
            return reader.IsAtEnd ? message : throw new FormatException("The message is longer than its fields.");
        }
        catch (ArgumentException exception)
        {
            throw new FormatException("A text in the message is none.", exception);
        }
    }

    /// <summary>The lower half of a hash over the name's letters.</summary>
    public static ushort IdOf(string name) => unchecked((ushort)name.Aggregate(23, static (hash, letter) => hash * 31 + letter));

    private static (ushort, Type, Func<WireMessage>) Kind<T>(string name) where T : WireMessage, new() =>
        (IdOf(name), typeof(T), static () => new T());
}

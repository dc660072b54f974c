namespace Quendrix.Model.Chat.Wire;

/// <summary>Asks to hear everybody. The server picks the channel.</summary>
public sealed class JoinGlobalChatChannelMessage : WireMessage;

using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>An own message on its way.</summary>
/// <param name="Target">The friend's club or the alliance; empty for everybody.</param>
internal sealed record Outgoing(ChatHubTextMessage Message, ChatChannelType Type, string Target);

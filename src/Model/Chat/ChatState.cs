using Quendrix.Model.Wire;

namespace Quendrix.Model.Chat;

/// <summary>Who is connected to the chat, and which channels are open. For developers.</summary>
/// <param name="Players">Also those who are in no channel.</param>
public sealed record ChatState(List<ChatState.Player> Players, List<ChatState.Channel> Channels) : ServerReply
{
    public sealed record Player(Guid Id, string Name);

    /// <param name="Members">The clubs' names.</param>
    /// <param name="Messages">How many are kept.</param>
    /// <param name="Last">The newest of them, the oldest first, as they travel. What friends say to each other is nobody else's
    /// business.</param>
    public sealed record Channel(Guid Id, string Type, List<string> Members, int Messages, List<string> Last);
}

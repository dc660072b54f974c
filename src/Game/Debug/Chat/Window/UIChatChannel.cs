using Quendrix.Game.Chat.Talks;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>One of the talks that a <see cref="ChatPanel"/> brings together.</summary>
/// <param name="DirectMessagePlayer">The friend whom it is with; null where several talk.</param>
internal sealed record UIChatChannel(string Name, ChatTalk Talk, Guid? DirectMessagePlayer = null)
{
    public bool IsDirectMessageChannel => DirectMessagePlayer is not null;
}

using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Chat;

/// <summary>Those who hear each other now. What they say is in the <see cref="ChatHistory"/> of the same id soon after.</summary>
internal sealed class ChatChannel(Guid id, ChatChannelType type)
{
    public Guid ID => id;

    public ChatChannelType Type => type;

    public List<Player_Chat> Members { get; } = [];

    /// <summary>Said, but not on the disk.</summary>
    public List<ChatMessageModel> Unsaved { get; } = [];

    /// <summary>So much of the history the members have heard; null until somebody has looked.</summary>
    public long? Heard { get; set; }

    /// <summary>So many of the alliance's changes their games know.</summary>
    public long? KnownChanges { get; set; }

    /// <summary>Somebody of the computer's is about to speak.</summary>
    public bool IsAwaited { get; set; }

    public void Send(byte[] message, Player_Chat? except = null)
    {
        foreach (var member in Members)
            if (member != except) member.Send(message);
    }
}

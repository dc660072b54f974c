using Quendrix.Game.Chat.Hub;

namespace Quendrix.Game.Chat.Talks;

/// <summary>Everybody's talk.</summary>
public sealed class GlobalTalk() : ChatTalk("world")
{
    public override string? Obstacle => Hub.GlobalChatStatus switch
    {
        ChatHubManager.ConnectionStatus.Connected => null,
        ChatHubManager.ConnectionStatus.TryToConnect => Localize("connecting_global_chat"),
        _ => Localize("chat_currently_unavailable"),
    };

    public override string Invitation => Localize("chat_write_world");

    protected override void Send(string text) => Hub.SendGlobalTextMessage(text);
}

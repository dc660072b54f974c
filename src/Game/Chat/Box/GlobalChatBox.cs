using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;

namespace Quendrix.Game.Chat.Box;

/// <summary>Everybody's talk. The manager only takes part in it while he looks, and a little longer.</summary>
public sealed class GlobalChatBox() : ChatBoxUI(ChatTalks.Instance.World)
{
    private const float delayToDisconnectGlobalChat = 10;
    private const string Leaving = "leaves the world";

    protected override void OnShown()
    {
        ChatHubManager.Instance.StopTweens(Leaving);
        ChatHubManager.Instance.ConnectGlobalChat();
        ChatTalks.Instance.Changed += Join;
        base.OnShown();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        ChatTalks.Instance.Changed -= Join;
        ChatHubManager.Instance.After(delayToDisconnectGlobalChat, ChatHubManager.Instance.DisconnectGlobalChat, Leaving);
    }

    /// <summary>The chat has come back.</summary>
    private static void Join() => ChatHubManager.Instance.ConnectGlobalChat();
}

using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;

namespace Quendrix.Game.Chat.Box;

/// <summary>Everybody's talk. The manager only takes part in it while he looks, and a little longer.</summary>
public sealed class GlobalChatBox() : ChatBoxUI(ChatTalks.Instance.World)
{
    protected override void OnShown()
    {
        ChatHubManager.Instance.WatchWorld(looks: true);
        ChatTalks.Instance.Changed += Join;
        base.OnShown();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        ChatTalks.Instance.Changed -= Join;
        ChatHubManager.Instance.WatchWorld(looks: false);
    }

    /// <summary>The chat has come back.</summary>
    private static void Join() => ChatHubManager.Instance.ConnectGlobalChat();
}

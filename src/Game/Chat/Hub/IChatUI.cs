using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>Wants to know what happens in the chat; see <see cref="ChatHubManager.AddChatUICallback"/>.</summary>
public interface IChatUI
{
    void OnDirectChatConnected()
    {
    }

    void OnDirectChatDisconnected()
    {
    }

    void OnAllianceChatConnected(Guid allianceID, List<ChatHubMessageBase> chatHistory)
    {
    }

    void OnAllianceChatDisconnected()
    {
    }

    void OnGlobalChatConnected(string globalChatID, List<ChatHubMessageBase> chatHistory)
    {
    }

    void OnGlobalChatDisconnected()
    {
    }

    void OnFriendStatusUpdate(Guid friendClubID, UpdateOnlineStatusMessage statusMessage)
    {
    }

    void OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
    }

    void OnGlobalMessageReceived(ChatHubMessageBase messageBase)
    {
    }

    void OnDirectMessageReceived(ChatHubMessageBase messageBase)
    {
    }

    /// <summary>What was said with all friends before.</summary>
    void OnDirectChatHistory(List<ChatHubMessageBase> chatHistory)
    {
    }

    /// <summary>One of the own messages, which were received at once, has reached the server or hasn't.</summary>
    void OnMessageAnswered(ChatHubMessageBase messageBase, bool hasArrived)
    {
    }
}

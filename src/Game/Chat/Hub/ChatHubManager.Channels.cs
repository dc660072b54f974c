using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>Joins and leaves channels, and passes on what is said there.</summary>
partial class ChatHubManager
{
    private const float delayToDisconnectGlobalChat = 10;

    /// <summary>The next login joins the alliance by itself.</summary>
    public void ConnectAllianceChat()
    {
        if (ChatConnectionStatus != ConnectionStatus.Connected || alliance.Status != ConnectionStatus.NotConnected || OwnAlliance is not { } joined) return;
        alliance.Begin(joined.ToString());
        network!.Send(new JoinAllianceChannelMessage { ChatChannelID = alliance.ID });
    }

    public void DisconnectAllianceChat()
    {
        if (alliance.Status == ConnectionStatus.NotConnected) return;
        DropWaiting(ChatChannelType.Alliance);
        network!.Send(new LeaveAllianceChannelMessage { ChatChannelID = alliance.ID });
        alliance.Clear();
        Tell(static chat => chat.OnAllianceChatDisconnected());
    }

    /// <summary>Somebody looks at the world's talk, or does no more: then the game hears it a little longer.</summary>
    public void WatchWorld(bool looks)
    {
        StopTweens(nameof(WatchWorld));
        if (looks) ConnectGlobalChat();
        else After(delayToDisconnectGlobalChat, DisconnectGlobalChat, nameof(WatchWorld));
    }

    public void ConnectGlobalChat()
    {
        if (ChatConnectionStatus != ConnectionStatus.Connected || global.Status != ConnectionStatus.NotConnected) return;
        global.Begin();
        network!.Send(new JoinGlobalChatChannelMessage());
    }

    public void DisconnectGlobalChat()
    {
        if (global.Status == ConnectionStatus.NotConnected) return;
        DropWaiting(ChatChannelType.Global);
        network!.Send(new LeaveGlobalChatChannelMessage { ChatChannelID = global.ID });
        global.Clear();
        Tell(static chat => chat.OnGlobalChatDisconnected());
    }

    private ChatLink LinkOf(ChatChannelType type) => type switch
    {
        ChatChannelType.Alliance => alliance,
        ChatChannelType.Global => global,
        _ => direct,
    };

    private void OnChatChannelResponse(ConnectChannelResponseMessage response)
    {
        var link = LinkOf(response.ChannelType);
        if (link.Status != ConnectionStatus.NotConnected && link.Expect(response.ChatChannelID ?? "", response.TotalChatMessagePackage) is { } history)
            OnHistoryCompleted(response.ChannelType, history);
    }

    private void OnChatHistoryResponse(ChatHistoryResponseMessage response)
    {
        var link = LinkOf(response.ChannelType);
        if (link.Status != ConnectionStatus.NotConnected && link.Take(response.Index, response.Messages) is { } history)
            OnHistoryCompleted(response.ChannelType, history);
    }

    private void OnHistoryCompleted(ChatChannelType type, List<ChatHubMessageBase> history)
    {
        var channel = LinkOf(type).ID;
        Tell(chat =>
        {
            if (type == ChatChannelType.Alliance) chat.OnAllianceChatConnected(Guid.Parse(channel), history);
            else if (type == ChatChannelType.Global) chat.OnGlobalChatConnected(channel, history);
            else chat.OnDirectChatHistory(history);
        });
        if (type == ChatChannelType.Direct) return;
        SendWaiting(type);
        foreach (var message in early.Where(message => message.Type == type).ToList())
        {
            early.Remove(message);
            Deliver(type, message.Message);
        }
    }

    private void OnMessageReceived(ChatMessage said)
    {
        if (!ChatHubMessageHelper.TryGetChatHubMessageBase(said.Message, out var message)) return;
        var status = said.ChatType == ChatChannelType.Direct ? ChatConnectionStatus : LinkOf(said.ChatType).Status;
        if (status == ConnectionStatus.Connected) Deliver(said.ChatType, message);
        else if (status == ConnectionStatus.TryToConnect) early.Add((said.ChatType, message));
    }

    private void Deliver(ChatChannelType type, ChatHubMessageBase message) => Tell(chat =>
    {
        if (type == ChatChannelType.Alliance) chat.OnAllianceMessageReceived(message);
        else if (type == ChatChannelType.Global) chat.OnGlobalMessageReceived(message);
        else chat.OnDirectMessageReceived(message);
    });

    private void OnUpdateOnlineStatusMessage(UpdateOnlineStatusMessage status)
    {
        if (!Guid.TryParse(status.ClubID, out var friend) || friend == Guid.Empty)
        {
            Log.Warning($"ChatHubManager: \"{status.ClubID}\" is no friend's club.");
            return;
        }
        if (status.IsOnline) onlineFriends.Add(friend);
        else onlineFriends.Remove(friend);
        if (status.OnlineMessageType is FriendOnlineMessageType.NewlyAdd or FriendOnlineMessageType.JustKick)
            TakeFriendship(friend, status.IsOnline);
        Tell(chat => chat.OnFriendStatusUpdate(friend, status));
    }

    /// <summary>The friend has accepted or ended it, and the game server knows already.</summary>
    private void TakeFriendship(Guid friend, bool isMade)
    {
        var friends = UserManager.Instance.ClubData!.FriendList;
        friends.Remove(friend);
        knownFriends.Remove(friend);
        if (isMade)
        {
            friends.Add(friend);
            knownFriends.Add(friend);
        }
        UserManager.Instance.TellChange();
    }

    /// <summary>The game server made or ended the friendship; the friend's game hears of it here.</summary>
    private void TellFriendships()
    {
        var club = UserManager.Instance.ClubData!;
        foreach (var friend in club.FriendList.Except(knownFriends).ToList())
            network!.Send(new AcceptFriendMessage { ClubID = club.ID.ToString(), FriendClubID = friend.ToString() });
        foreach (var friend in knownFriends.Except(club.FriendList).ToList())
            network!.Send(new RemoveFriendMessage { ClubID = club.ID.ToString(), FriendClubID = friend.ToString() });
        knownFriends.Clear();
        knownFriends.UnionWith(club.FriendList);
    }
}

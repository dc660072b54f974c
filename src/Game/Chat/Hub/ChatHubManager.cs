using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>
/// The game's part of the chat: keeps the connection, joins the channels and tells everybody who listens. A lost connection comes back by
/// itself, and nobody is troubled with it.
/// </summary>
public sealed partial class ChatHubManager : Singleton<ChatHubManager>, IShowsModel
{
    public enum ConnectionStatus
    {
        NotConnected,
        TryToConnect,
        Connected,
    }

    private const float reconnectBaseTimeInterval = 5;
    private const float multiplyingBaseNumberForReconnecting = 30;

    private readonly ChatLink direct = new();
    private readonly ChatLink alliance = new();
    private readonly ChatLink global = new();
    private readonly HashSet<Guid> onlineFriends = [];
    private readonly HashSet<Guid> knownFriends = [];
    private IChatUI[] observers = [];
    private ChatNetworkManager? network;
    private int currentReconnectAttempt;

    public ConnectionStatus ChatConnectionStatus { get; private set; }

    public ConnectionStatus AllianceChatStatus => alliance.Status;

    public ConnectionStatus GlobalChatStatus => global.Status;

    private static Guid? OwnAlliance => UserManager.Instance.ClubData is { JoinedAlliance: true } club ? club.AllianceID : null;

    public void AddChatUICallback(IChatUI chatUI)
    {
        if (!observers.Contains(chatUI)) observers = [.. observers, chatUI];
    }

    public void RemoveChatUICallback(IChatUI chatUI) => observers = [.. observers.Where(other => other != chatUI)];

    /// <summary>Does nothing while there is a connection, or one is on its way. Whoever only practises has nobody to talk to yet.</summary>
    public void ConnectChat()
    {
        if (ChatConnectionStatus != ConnectionStatus.NotConnected || !UserManager.Instance.IsLogin) return;
        StopRoutines();
        ChatConnectionStatus = ConnectionStatus.TryToConnect;
        network = new ChatNetworkManager(Stage!);
        network.Opened += LogIn;
        network.Received += Take;
        network.Lost += OnClientDisconnectedFromServer;
        network.ConnectChatServer();
    }

    /// <summary>Follows the club into another alliance, and tells of friends won and lost.</summary>
    public void ShowModel()
    {
        if (ChatConnectionStatus != ConnectionStatus.Connected) return;
        if (alliance.ID != (OwnAlliance?.ToString() ?? ""))
        {
            DisconnectAllianceChat();
            ConnectAllianceChat();
        }
        TellFriendships();
    }

    protected override void OnDestroyed()
    {
        network?.Dispose();
        base.OnDestroyed();
    }

    private void LogIn()
    {
        var club = UserManager.Instance.ClubData!;
        network!.Send(new LoginMessage
        {
            ClubID = club.ID.ToString(), AllianceID = OwnAlliance?.ToString(), FriendList = [.. club.FriendList.Select(static friend => friend.ToString())],
        });
    }

    private void Take(WireMessage message)
    {
        switch (message)
        {
            case LoginResponseMessange response:
                OnConnectServerResult(response);
                break;
            case ConnectChannelResponseMessage response:
                OnChatChannelResponse(response);
                break;
            case ChatHistoryResponseMessage response:
                OnChatHistoryResponse(response);
                break;
            case UpdateOnlineStatusMessage status:
                OnUpdateOnlineStatusMessage(status);
                break;
            case ChatMessage said:
                OnMessageReceived(said);
                break;
            case ChatResponse response:
                AnswerFirst(response.IsSendMessageSuccess);
                break;
        }
    }

    /// <summary>The server leads into the alliance by itself, and then tells what friends have said.</summary>
    private void OnConnectServerResult(LoginResponseMessange response)
    {
        ChatConnectionStatus = ConnectionStatus.Connected;
        currentReconnectAttempt = 0;
        direct.Begin();
        if (OwnAlliance is { } joined) alliance.Begin(joined.ToString());
        knownFriends.Clear();
        knownFriends.UnionWith(UserManager.Instance.ClubData!.FriendList);
        Tell(static chat => chat.OnDirectChatConnected());
        foreach (var friend in response.FriendOnlineList)
            OnUpdateOnlineStatusMessage(new UpdateOnlineStatusMessage { OnlineMessageType = FriendOnlineMessageType.Normal, ClubID = friend, IsOnline = true });
        SendWaiting(ChatChannelType.Direct);
    }

    internal void OnClientDisconnectedFromServer(string reason)
    {
        Log.Warning($"ChatHubManager: the chat is lost: {reason}");
        Reset();
        Run(Reconnect(++currentReconnectAttempt));
    }

    private IEnumerator<Wait> Reconnect(int attempt)
    {
        yield return Wait.Seconds(reconnectBaseTimeInterval + multiplyingBaseNumberForReconnecting * attempt);
        ConnectChat();
    }

    /// <summary>What waits to be sent is kept for the next connection.</summary>
    private void Reset()
    {
        var wasConnected = ChatConnectionStatus == ConnectionStatus.Connected;
        network?.Dispose();
        network = null;
        while (unanswered.Count > 0) AnswerFirst(hasArrived: false);
        if (Close(alliance)) Tell(static chat => chat.OnAllianceChatDisconnected());
        if (Close(global)) Tell(static chat => chat.OnGlobalChatDisconnected());
        foreach (var friend in onlineFriends.ToArray())
            OnUpdateOnlineStatusMessage(new UpdateOnlineStatusMessage { OnlineMessageType = FriendOnlineMessageType.Normal, ClubID = friend.ToString() });
        direct.Clear();
        ChatConnectionStatus = ConnectionStatus.NotConnected;
        if (wasConnected) Tell(static chat => chat.OnDirectChatDisconnected());
    }

    private static bool Close(ChatLink link)
    {
        var wasConnected = link.Status == ConnectionStatus.Connected;
        link.Clear();
        return wasConnected;
    }

    /// <summary>One that fails keeps nobody else from hearing it.</summary>
    private void Tell(Action<IChatUI> tell)
    {
        foreach (var observer in observers)
        {
            try
            {
                tell(observer);
            }
            catch (Exception exception)
            {
                Log.Error($"{observer.GetType().Name} can't follow the chat", exception);
            }
        }
    }
}

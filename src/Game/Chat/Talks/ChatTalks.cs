using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Talks;

/// <summary>All talks of the manager: with the world, his alliance and each friend.</summary>
public sealed class ChatTalks : Singleton<ChatTalks>, IChatUI, IShowsModel
{
    private readonly Dictionary<Guid, FriendChatContainer> friends = [];

    /// <summary>Raised when a friend comes or goes, and when something is new or read anywhere.</summary>
    public event Action? Changed;

    public GlobalTalk World { get; } = new();

    public AllianceTalk Alliance { get; } = new();

    private IEnumerable<ChatTalk> All => friends.Values.Append<ChatTalk>(Alliance).Append(World);

    /// <summary>Those who are there, or with whom something was said or is about to be.</summary>
    public IEnumerable<FriendChatContainer> Friends => friends.Values
        .Where(static friend => friend is { IsFriend: true, Friend: not null } && (friend.IsOnline || friend.HasDisplayedMessage || friend.Draft.Length > 0))
            .OrderByDescending(static friend => friend.Rank);

    public int UnreadOfFriends => friends.Values.Where(static friend => friend.IsFriend).Sum(static friend => friend.Unread);

    /// <summary>The world's talk is only heard while somebody looks.</summary>
    public int Unread => Alliance.Unread + UnreadOfFriends;

    /// <summary>The talk with any friend, also with one who isn't there.</summary>
    /// <param name="found">Runs as soon as it is known who he is.</param>
    public void Find(Guid club, Action<FriendChatContainer> found)
    {
        if (Find(club) is not { } friend) return;
        if (friend.Friend is not null) found(friend);
        else friend.Changed += Wait;

        void Wait()
        {
            if (friend.Friend is null) return;
            friend.Changed -= Wait;
            found(friend);
        }
    }

    public bool IsThere(Guid friend) => friends.TryGetValue(friend, out var talk) && talk.IsOnline;

    /// <summary>While the game runs, clubs get other names and managers rise.</summary>
    public void AskAnew() => AskWhoTheyAre(friends.Values);

    /// <summary>Whoever is a friend no more is heard no more, and another alliance has another talk.</summary>
    public void ShowModel()
    {
        if (UserManager.Instance.ClubData is not { } club) return;
        ChatTalk.RememberFirstLogin();
        if (!club.JoinedAlliance && Alliance.Entries.Count > 0) Alliance.Clear();
        foreach (var friend in friends.Values) friend.IsOnline &= friend.IsFriend;
    }

    void IChatUI.OnDirectChatConnected() => TellConnection();

    void IChatUI.OnDirectChatDisconnected() => TellConnection();

    void IChatUI.OnDirectChatHistory(List<ChatHubMessageBase> chatHistory)
    {
        foreach (var talk in chatHistory.GroupBy(FriendOf)) Find(talk.Key)?.Replace(talk);
    }

    void IChatUI.OnDirectMessageReceived(ChatHubMessageBase messageBase) => Find(FriendOf(messageBase))?.Hear(messageBase);

    void IChatUI.OnFriendStatusUpdate(Guid friendClubID, UpdateOnlineStatusMessage statusMessage)
    {
        if (Find(friendClubID) is not { } friend) return;
        friend.IsOnline = statusMessage.IsOnline;
        friend.Tell();
    }

    void IChatUI.OnAllianceChatConnected(Guid allianceID, List<ChatHubMessageBase> chatHistory) => Alliance.Replace(chatHistory);

    void IChatUI.OnAllianceChatDisconnected() => Alliance.Tell();

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase)
    {
        if (messageBase is not ChatHubAllianceNotification) Alliance.Add(messageBase);
    }

    void IChatUI.OnGlobalChatConnected(string globalChatID, List<ChatHubMessageBase> chatHistory) => World.Replace(chatHistory);

    void IChatUI.OnGlobalChatDisconnected() => World.Tell();

    void IChatUI.OnGlobalMessageReceived(ChatHubMessageBase messageBase) => World.Add(messageBase);

    void IChatUI.OnMessageAnswered(ChatHubMessageBase messageBase, bool hasArrived)
    {
        foreach (var talk in All) talk.Answer(messageBase, hasArrived);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Alliance.Changed += TellChange;
        LocalizationManager.Instance.OnLanguageChange += Translate;
        ChatHubManager.Instance.AddChatUICallback(this);
    }

    protected override void OnDestroyed()
    {
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= Translate;
        base.OnDestroyed();
    }

    /// <summary>An open talk says whether the friend is away or the chat.</summary>
    private void TellConnection()
    {
        foreach (var friend in friends.Values.ToList()) friend.Tell();
        TellChange();
    }

    private void TellChange() => Changed?.Invoke();

    private void Translate()
    {
        foreach (var talk in All) talk.Translate();
    }

    /// <summary>Own messages belong to whom they were for.</summary>
    private static Guid FriendOf(ChatHubMessageBase message) => message.SenderClubID != UserManager.Instance.ClubData!.ID ? message.SenderClubID
        : Guid.TryParse((message as ChatHubTextMessage)?.ReceiverID, out var receiver) ? receiver : Guid.Empty;

    private FriendChatContainer? Find(Guid club)
    {
        if (!UserManager.Instance.ClubData!.FriendList.Contains(club)) return null;
        if (!friends.TryGetValue(club, out var friend))
        {
            friends[club] = friend = new FriendChatContainer(club);
            friend.Changed += TellChange;
        }
        if (friend.Friend is null) AskWhoTheyAre([friend]);
        return friend;
    }

    /// <summary>One failure isn't for ever: the next sign of him asks again.</summary>
    private static void AskWhoTheyAre(IEnumerable<FriendChatContainer> friends)
    {
        var asked = friends.Where(static friend => !friend.HasRequestedFriendDetail).ToList();
        if (asked.Count == 0) return;
        asked.ForEach(static friend => friend.HasRequestedFriendDetail = true);
        NetworkController.Instance.GetSpecificFriendDetails([.. asked.Select(static friend => friend.FriendClubID)]).Quietly()
            .Always(() => asked.ForEach(static friend => friend.HasRequestedFriendDetail = false))
            .Then(reply =>
            {
                foreach (var friend in asked)
                {
                    friend.Friend = reply.FriendList.Find(detail => detail.ID == friend.FriendClubID);
                    friend.Tell();
                }
            });
    }
}

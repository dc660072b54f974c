using System.Diagnostics.CodeAnalysis;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Friends;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Panels;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat;

/// <summary>The chat beside any page: friends, alliance and world. Closed, it costs nothing.</summary>
internal sealed class ChatContentUI : SlidePanelBehavior
{
    private const float PanelWidth = 740;

    private readonly TabPages pages;

    [SetsRequiredMembers]
    public ChatContentUI() : base(Side.Right, PanelWidth)
    {
        pages = new TabPages(
            (Localize("chat_friends"), static () => new FriendChatContent()),
            (Localize("chat_alliance"), static () => new AllianceChatUI()),
            (Localize("chat_world"), static () => new GlobalChatBox()));
        Content = new Panel { Fill = Surface.Foot, Radius = new Corners(24, 0, 0, 0), ClipsChildren = true, Flow = new ColumnFlow(), Children = [pages] };
        pages.Tabs.Changed.Add(_ => Focus());
        OnStartTransition.Add(isOpen =>
        {
            if (isOpen) Focus();
        });
    }

    /// <summary>Opens where something waits, and else where it was left; but who has no friends yet finds others to talk to.</summary>
    public void OpenWhereNewsAre()
    {
        var (talks, club) = (ChatTalks.Instance, UserManager.Instance.ClubData!);
        if (talks.UnreadOfFriends > 0) pages.Tabs.Chosen = 0;
        else if (talks.Alliance.Unread > 0) pages.Tabs.Chosen = 1;
        else if (pages.Tabs.Chosen == 0 && club.FriendList.Count == 0) pages.Tabs.Chosen = club.JoinedAlliance ? 1 : 2;
        if (talks.UnreadOfFriends > 0) (pages.Current as FriendChatContent)?.ShowNews();
        Open();
    }

    public void OpenTalk(FriendChatContainer friend)
    {
        pages.Tabs.Chosen = 0;
        Open();
        (pages.Current as FriendChatContent)?.Open(friend);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ChatTalks.Instance.Changed += RefreshReddotNotice;
        RefreshReddotNotice();
    }

    protected override void OnDestroyed()
    {
        if (ChatTalks.HasInstance) ChatTalks.Instance.Changed -= RefreshReddotNotice;
        base.OnDestroyed();
    }

    private void Focus() => (pages.Current as ChatBoxUI ?? pages.Current?.First<ChatBoxUI>(includeHidden: false))?.Focus();

    private void RefreshReddotNotice()
    {
        pages.Tabs.Choices[0].HasNotice = ChatTalks.Instance.UnreadOfFriends > 0;
        pages.Tabs.Choices[1].HasNotice = ChatTalks.Instance.Alliance.Unread > 0;
    }
}

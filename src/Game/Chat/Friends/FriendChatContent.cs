using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Friends;

/// <summary>The friends who are there or have written, and the talk with one of them, which slides over the list.</summary>
internal sealed class FriendChatContent : Element, IShowsModel
{
    private const float animTime = 0.3f;

    private readonly Column friendListPage = new() { Place = Place.Fill };
    private readonly ListView<FriendChatContainer> friendListContent;
    private readonly Label friendListMessage = new() { Style = Lettering.Note, Wraps = true, TextAlign = Align.Center };
    private readonly Row friendListMessageScreen;
    private FriendChatBox? room;
    private FriendChatContainer? talk;

    public FriendChatContent()
    {
        ClipsChildren = true;
        friendListContent = new ListView<FriendChatContainer> { Grow = 1, RowHeight = FriendChatNode.RowHeight, CreateRow = () => new FriendChatNode(Open) };
        friendListPage.Add(friendListMessageScreen = new Row(padding: new Insets(40), align: Align.Center) { Children = [friendListMessage] });
        friendListPage.Add(friendListContent);
        Add(friendListPage);
    }

    public void ShowModel() => ShowFriends();

    /// <summary>Somebody else has written: the talk that was left open would hide it.</summary>
    public void ShowNews()
    {
        if (talk is not { Unread: 0 }) return;
        GoBack();
    }

    public void Open(FriendChatContainer friend)
    {
        room?.Destroy();
        talk = friend;
        room = Add(new FriendChatBox(friend, GoBack) { Place = Place.Fill });
        Slide(0, 1, end: () =>
        {
            friendListPage.Active = false;
            room.Focus();
        });
    }

    protected override void OnShown()
    {
        base.OnShown();
        ChatTalks.Instance.Changed += ShowFriends;
        ChatTalks.Instance.AskAnew();
    }

    protected override void OnHidden()
    {
        ChatTalks.Instance.Changed -= ShowFriends;
        base.OnHidden();
    }

    private static string WhyEmpty => ChatHubManager.Instance.ChatConnectionStatus != ChatHubManager.ConnectionStatus.Connected ? "chat_currently_unavailable"
        : UserManager.Instance.ClubData!.FriendList.Count == 0 ? "find_friend" : "no_one_online";

    private void GoBack()
    {
        friendListPage.Active = true;
        Slide(1, 0, end: () =>
        {
            room?.Destroy();
            (room, talk) = (null, null);
        });
    }

    private void Slide(float from, float to, Action end) => Animate(animTime, progress =>
    {
        var (share, width) = (float.Lerp(from, to, progress), ActualSize.X);
        friendListPage.Position = new Vector2(-share * width, 0);
        room!.Position = new Vector2((1 - share) * width, 0);
    }, EaseType.easeInOutSine, end: end, property: "page");

    private void ShowFriends()
    {
        friendListContent.Items = [.. ChatTalks.Instance.Friends];
        friendListMessageScreen.Active = friendListContent.Items.Count == 0;
        if (friendListMessageScreen.Active) friendListMessage.Text = Localize(WhyEmpty);
    }
}

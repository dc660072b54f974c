using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Box;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Friends;

/// <summary>The talk with one friend, below his name.</summary>
internal sealed class FriendChatBox : Column
{
    private readonly ChatBoxUI friendChatBox;
    private readonly FriendChatContainer friend;
    private readonly Label manager = new() { Style = Lettering.Strong, SmallestSize = Lettering.Smallest };
    private readonly Label club = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest };

    public FriendChatBox(FriendChatContainer friend, Action back)
    {
        this.friend = friend;
        Add(new Panel
        {
            Fill = Surface.Head, Height = 84, Flow = new RowFlow { Spacing = 14, Padding = new Insets(16, 0, 24, 0) },
            Children =
            [
                new IconButton("back", back, size: 56) { Weight = ButtonWeight.Outlined },
                new EmblemImage { Width = 56, Height = 56, Emblem = friend.Friend!.ClubEmblem },
                new Column { Width = 0, Grow = 1, Children = [manager, club] },
            ],
        });
        Add(friendChatBox = new ChatBoxUI(friend));
    }

    public void Focus() => friendChatBox.Focus();

    protected override void OnShown()
    {
        base.OnShown();
        friend.Changed += ShowNames;
        ShowNames();
    }

    protected override void OnHidden()
    {
        friend.Changed -= ShowNames;
        base.OnHidden();
    }

    private void ShowNames() => (manager.Text, club.Text) = (friend.Friend?.ManagerName ?? manager.Text, friend.Friend?.ClubName ?? club.Text);
}

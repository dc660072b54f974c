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

    public FriendChatBox(FriendChatContainer friend, Action back)
    {
        var detail = friend.Friend!;
        Add(new Panel
        {
            Fill = Surface.Head, Height = 84, Flow = new RowFlow { Spacing = 14, Padding = new Insets(16, 0, 24, 0) },
            Children =
            [
                new IconButton("back", back, size: 56) { Weight = ButtonWeight.Outlined },
                new EmblemImage { Width = 56, Height = 56, Emblem = detail.ClubEmblem },
                new Column
                {
                    Width = 0, Grow = 1, Children =
                    [
                        new Label { Text = detail.ManagerName, Style = Lettering.Strong, SmallestSize = Lettering.Smallest },
                        new Label { Text = detail.ClubName, Style = Lettering.Small, SmallestSize = Lettering.Smallest },
                    ],
                },
            ],
        });
        Add(friendChatBox = new ChatBoxUI(friend));
    }

    public void Focus() => friendChatBox.Focus();
}

/*
 * Lists friends above and blocked clubs below, and turns presses on them into calls to the
 * ChatPanel it was given. Friends are rebuilt when ChatTalks reports a change, but only while the
 * column is shown; the blocked list follows the panel's BlockedChanged from the constructor on.
 * The column keeps no copy of either: both updates empty their list and read the source again.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>Friends, whom a press writes to and the right button offers more, and those who were blocked, whom a press lets speak again.</summary>
internal sealed class SocialUI : Column
{
    private static readonly SKColor Online = 0xFF00D13C;
    private static readonly SKColor Offline = 0xFFA8A8A8;

    private readonly ChatPanel panel;
    private readonly Column friends = new(8);
    private readonly Column blocked = new(8);

    public SocialUI(ChatPanel panel) : base(12)
    {
        this.panel = panel;
        Add(new Label { Text = "Friends", Style = Lettering.Strong });
        Add(new ScrollView { Grow = 1, Content = friends });
        Add(new Label { Text = "Blocked", Style = Lettering.Strong });
        Add(new ScrollView { Height = 160, Content = blocked });
        panel.BlockedChanged.Add(UpdateBlockList);
    }

    protected override void OnShown()
    {
        base.OnShown();
        ChatTalks.Instance.Changed += UpdateFriendsList;
        // Catches up with what changed while nobody listened.
        UpdateFriendsList();
    }

    protected override void OnHidden()
    {
        // Without this the talks would keep hold of a hidden column and go on rebuilding it.
        if (ChatTalks.HasInstance) ChatTalks.Instance.Changed -= UpdateFriendsList;
        base.OnHidden();
    }

    private void UpdateFriendsList()
    {
        friends.DestroyChildren();
        foreach (var friend in ChatTalks.Instance.Friends)
            friends.Add(new SocialUIPerson(friend.Friend!.ManagerName, friend.IsOnline ? Online : Offline, () => Whisper(friend))
            {
                Asked = row => OpenMenu(row, friend),
            });
    }

    private void Whisper(FriendChatContainer friend) => panel.DirectMessagePlayer(friend.Friend!.ManagerName, friend.FriendClubID);

    private void OpenMenu(Element row, FriendChatContainer friend) => Add(new ChatPopup(this, row,
        ("Whisper", () => Whisper(friend)), ("Block", () => panel.Block(friend.FriendClubID, isBlocked: true)))).InFlow = false;

    private void UpdateBlockList()
    {
        blocked.DestroyChildren();
        // Only the club's ID is known here, so its first eight characters serve as the name. A
        // press unblocks the club, which rebuilds this list and destroys the pressed row too.
        foreach (var club in panel.Blocked) blocked.Add(new SocialUIPerson($"{club}"[..8], Offline, () => panel.Block(club, isBlocked: false)));
    }
}

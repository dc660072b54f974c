using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Chat.Friends;

/// <summary>A friend in the list: who he is, whether he is there, and what was said last.</summary>
internal sealed class FriendChatNode : Button, IListRow<FriendChatContainer>
{
    public const float RowHeight = 132;

    private static readonly SKColor OfflineColor = 0xFFA8A8A8;
    private static readonly SKColor OnlineColor = 0xFF00D13C;

    private readonly EmblemImage emblem = new() { Width = 64, Height = 64 };
    private readonly Panel onlineImage = new() { Place = Place.BottomRight(0, 0, 20, 20), Radius = 10, BorderColor = Ink.White, BorderWidth = 3 };
    private readonly ProfilePicture playerImage = new(30);
    private readonly Label managerNameText = new() { Style = Lettering.Strong with { Size = 24 }, SmallestSize = Lettering.Smallest };
    private readonly Image allianceTag = new() { SpriteName = "alliance", Width = 28, Height = 28 };
    private readonly Label clubNameText = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest };
    private readonly Label msgText = new() { Style = Lettering.Note, MaxLines = 1 };
    private readonly Label timeText = new() { Style = Lettering.Print, Width = 110, TextAlign = Align.End };
    private readonly Panel totalMessageGroup = new()
    {
        Height = 32, Radius = 16, Fill = ColorPalette.Font.notice_red, Flow = new RowFlow { Padding = new Insets(12, 0) },
    };
    private readonly Label totalMessageText = new() { Style = Lettering.Print with { Color = Ink.White, Weight = FontWeight.Bold } };
    private FriendChatContainer? friend;

    public FriendChatNode(Action<FriendChatContainer> open)
    {
        Fill = Surface.Head;
        Flow = new RowFlow { Spacing = 18, Padding = new Insets(24, 0) };
        Add(new Element { Width = 64, Height = 64, Children = [emblem, onlineImage] });
        Add(new Column(2) { Width = 0, Grow = 1, Children = [new Row(10) { Children = [playerImage, managerNameText, allianceTag] }, clubNameText, msgText] });
        totalMessageGroup.Add(totalMessageText);
        Add(new Column(6, horizontal: Align.End) { Children = [timeText, totalMessageGroup] });
        Add(new Panel { InFlow = false, Place = Place.Bottom(2), Fill = Surface.Line });
        Clicked.Add(() => open(friend!));
    }

    public void Show(FriendChatContainer item, int index)
    {
        friend = item;
        var detail = item.Friend!;
        (emblem.Emblem, managerNameText.Text, allianceTag.Active) = (detail.ClubEmblem, detail.ManagerName, detail.AllianceMate);
        playerImage.FacebookId = detail.FBID;
        clubNameText.Text = $"{detail.ClubName} · {Localize("manager_at_level", detail.ManagerLevel)}";
        onlineImage.Fill = item.IsOnline ? OnlineColor : OfflineColor;
        var last = item.Entries.LastOrDefault();
        (msgText.Text, msgText.Active) = (last?.Text ?? "", last is not null);
        timeText.Text = last is null ? "" : TimeFormat.GetFriendChatNodeDateTime(last.Time);
        (totalMessageText.Text, totalMessageGroup.Active) = ($"{item.Unread}", item.Unread > 0);
    }
}

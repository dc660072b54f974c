using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;
using SkiaSharp;

namespace Quendrix.Game.Chat.Box;

/// <summary>
/// One message in a bubble: own ones at the right, others at the left with who says it. The first of a day has the day above it.
/// </summary>
internal sealed class ChatUIMessage : Column, IListRow<ChatEntry>
{
    private const float Margin = 24;
    private const float AvatarSize = 56;
    private const float DayHeight = 58;
    private const float BesideAvatar = Margin + AvatarSize + 18;
    private const float Below = 16;
    private const float TimeWidth = 92;
    private const float SmallestBubble = 10;

    private static readonly Insets Padding = new(20, 12);
    private static readonly SKColor OwnColor = Ink.Green;
    private static readonly SKColor NewsColor = 0xFFFFF0C7;

    /// <summary>Each list measures with one of its own.</summary>
    private readonly Label text = NewText();
    private readonly RichLabel name = NewName();
    private (ChatEntry? Entry, bool? HasArrived, string? Day) shown;

    public void Show(ChatEntry entry, int index)
    {
        // After midnight "Today" is yesterday.
        var day = entry.IsFirstOfDay ? TimeFormat.GetChatDateTime(entry.Time) : null;
        if (entry.Message is not ChatHubAllianceItemRequest && shown == (entry, entry.HasArrived, day)) return;
        shown = (entry, entry.HasArrived, day);
        this.DestroyChildren();
        if (day is not null) Add(new DayMark { Height = DayHeight, Text = day });
        Row line;
        if (IsRight(entry)) line = Add(OwnLine(entry));
        else
        {
            Add(new Row(padding: new Insets(BesideAvatar, 0, Margin, 0)) { Height = NameHeight(entry, ActualSize.X), Children = [NewName(entry)] });
            line = Add(OthersLine(entry));
        }
        if (!entry.IsNew) return;
        entry.IsNew = false;
        Appear((Element)line.Children[1]);
    }

    public float HeightOf(ChatEntry entry, float width)
    {
        if (entry.Measured is var known && known.Width == width && known.HasDay == entry.IsFirstOfDay) return known.Height;
        var bubble = entry.Message is ChatHubAllianceItemRequest ? PackBubble.FullHeight : TextHeight(entry.Text, width) + Padding.Height;
        var height = (entry.IsFirstOfDay ? DayHeight : 0) + (IsRight(entry) ? 0 : NameHeight(entry, width))
            + Math.Max(bubble, IsRight(entry) ? 0 : AvatarSize) + Below;
        entry.Measured = (width, entry.IsFirstOfDay, height);
        return height;
    }

    /// <summary>What the alliance says stands at the left, whoever was behind it.</summary>
    private static bool IsRight(ChatEntry entry) => entry.IsOwn && entry.Message is not ChatHubAllianceAnnouncement;

    private static Label NewText() => new() { Style = Lettering.Body with { Size = 24 }, Wraps = true };

    /// <summary>The bubble grows out of its middle while it fades in.</summary>
    private void Appear(Element bubble) => Animate(0.3f, progress =>
    {
        Opacity = progress;
        bubble.Scale = Vector2.Lerp(Vector2.Min(new Vector2(SmallestBubble) / Vector2.Max(bubble.ActualSize, Vector2.One), Vector2.One), Vector2.One, progress);
    }, EaseType.easeInOutQuad, property: "appear");

    private static float RoomForText(float width) => width - 2 * Margin - AvatarSize - TimeWidth - Padding.Width - 40;

    /// <summary>Where the manager's name and his club's are long, they take two lines.</summary>
    private static RichLabel NewName(ChatEntry? entry = null) => new() { Style = Lettering.Small, Wraps = true, Text = entry is null ? "" : NameOf(entry) };

    private static string NameOf(ChatEntry entry) => entry.Message is ChatHubAllianceAnnouncement
        ? Markup.Escape(UserManager.Instance.AllianceCompactInfo.AllianceName ?? "")
        : $"<color=#{(uint)Ink.Dark & 0xFFFFFF:X6}><b>{Markup.Escape(entry.Message.SenderManagerName)}</b></color>"
            + $" · {Markup.Escape(entry.Message.SenderClubName)}";

    private float NameHeight(ChatEntry entry, float width)
    {
        name.Text = NameOf(entry);
        return name.ContentHeight(width - BesideAvatar - Margin);
    }

    private float TextHeight(string message, float width)
    {
        text.Text = message;
        return text.ContentHeight(WidthOfText(text, width));
    }

    private static float WidthOfText(Label label, float width) => MathF.Ceiling(Math.Min(label.ContentWidth, RoomForText(width))) + 1;

    private Panel Bubble(ChatEntry entry, Corners corners, SKColor fill, SKColor color)
    {
        var label = NewText();
        label.Text = entry.Text;
        label.Style = label.Style with { Color = color };
        label.Width = WidthOfText(label, ActualSize.X);
        return new Panel { Fill = fill, Radius = corners, CatchesPointer = false, Flow = new RowFlow { Padding = Padding }, Children = [label] };
    }

    private Row OwnLine(ChatEntry entry) => new(12, new Insets(Margin, 0), Align.End, Align.End)
    {
        Children =
        [
            entry.HasArrived == false
                ? new Label
                {
                    Text = Localize("chat_not_arrived"), Style = Lettering.Print with { Color = ColorPalette.Font.notice_red }, Wraps = true,
                    Width = TimeWidth + AvatarSize, TextAlign = Align.End,
                }
                : TimeOf(entry, Align.End),
            entry.Message is ChatHubAllianceItemRequest request
                ? new PackBubble(request, new Corners(20, 6, 20, 20))
                : Bubble(entry, new Corners(20, 6, 20, 20), OwnColor.WithAlpha(entry.HasArrived == true ? (byte)255 : (byte)150), Ink.White),
        ],
    };

    private Row OthersLine(ChatEntry entry) => new(14, new Insets(Margin, 0), Align.Start, Align.Stretch)
    {
        Children =
        [
            new Column
            {
                Children =
                [
                    entry.Message is ChatHubAllianceAnnouncement
                        ? new AllianceShield(AvatarSize) { AllianceName = UserManager.Instance.AllianceCompactInfo.AllianceName }
                        : new Avatar(entry.Message.SenderClubID, entry.Message.SenderManagerName, entry.Message.SenderFBID, AvatarSize),
                ],
            },
            entry.Message switch
            {
                ChatHubAllianceItemRequest request => new PackBubble(request, new Corners(6, 20, 20, 20)),
                ChatHubAllianceAnnouncement => Bubble(entry, new Corners(6, 20, 20, 20), NewsColor, Ink.Dark),
                _ => Bubble(entry, new Corners(6, 20, 20, 20), Surface.Head, Ink.Dark),
            },
            TimeOf(entry, Align.Start),
        ],
    };

    private static Label TimeOf(ChatEntry entry, Align align) =>
        new() { Text = TimeFormat.GetTime(entry.Time), Style = Lettering.Print, Width = TimeWidth, TextAlign = align, VerticalAlign = Align.End };
}

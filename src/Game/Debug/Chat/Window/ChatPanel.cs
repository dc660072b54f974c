/*
 * Gathers world, alliance and direct messages in one scrolling list and sends typed text to the
 * chosen channel. While the panel is shown it is registered with ChatHubManager, whose callbacks
 * go through Receive, which drops blocked senders, filters words and builds a line with links;
 * Write then appends it, scrolls down and wakes the panel from its fading. In the other direction
 * Submit takes the input, obeys the channel command or hands the text to the current talk. Server
 * notices share Write but get their text from MessageFormat.
 */
using System.Globalization;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;
using SkiaSharp;

namespace Quendrix.Game.Debug.Chat.Window;

/// <summary>All talks in one list. Names in it can be pressed, and what is typed goes to the chosen channel.</summary>
internal sealed class ChatPanel : Panel, IChatUI, IKeyHandler
{
    private const int MaxMessages = 100;
    private const string ChannelCommand = "/channel ";
    private const string TimestampFormat = "HH:mm";
    private const float FadedOpacity = 0.4f;
    private const float FadeSeconds = 0.5f;

    private static readonly SKColor DirectMessageColor = new(255, 0, 255);
    private static readonly SKColor ServerMessageColor = new(255, 235, 4);

    private readonly Column lines = new(6);
    private readonly ScrollView view;
    private readonly InputField input = new();
    private readonly HashSet<Guid> blocked = [];
    /// <summary>
    /// Points into Channels, so each removal at or before it has to move it along; Submit uses it
    /// without a check.
    /// </summary>
    private int currentChannelIndex;

    public ChatPanel()
    {
        Fill = Surface.DarkFoot;
        Flow = new ColumnFlow { Padding = new Insets(24, 20), Spacing = 16 };
        Add(view = new ScrollView { Grow = 1, Content = lines });
        Add(input);
        input.Submitted.Add(Submit);
        AddChatChannel(new UIChatChannel("World", ChatTalks.Instance.World));
        // Decided once, when the panel is made, and only if the club is in an alliance then. The
        // two names must equal those that Receive is given, as a press on a channel's link looks
        // the channel up by name.
        if (UserManager.Instance.ClubData!.JoinedAlliance) AddChatChannel(new UIChatChannel("Alliance", ChatTalks.Instance.Alliance));
    }

    public List<UIChatChannel> Channels { get; } = [];

    public IReadOnlyList<WordFilter> WordFilters { get; init; } = [];

    /// <summary>Of what the server says. {Timestamp} can stand there too.</summary>
    public string MessageFormat { get; set; } = "[{ChannelName}] {SenderName}: {Message}";

    public bool EnableLanguageFilter { get; set; } = true;

    public bool AutoFadeOut { get; set; }

    public float AutoFadeDelay { get; set; } = 10;

    /// <summary>What they say isn't shown here any more.</summary>
    public IReadOnlyCollection<Guid> Blocked => blocked;

    public Handlers<Action> BlockedChanged { get; } = [];

    /// <summary>The first one is chosen at once.</summary>
    public void AddChatChannel(UIChatChannel channel)
    {
        Channels.Add(channel);
        if (Channels.Count == 1) ChangeCurrentChannel(0);
    }

    /// <summary>Whoever was there goes to the one before.</summary>
    public void RemoveChatChannels(params IReadOnlyList<UIChatChannel> channels)
    {
        // Goes from the highest index down, so that a removal doesn't shift those still to come.
        // With four channels, the last chosen, and 1 and 3 removed: taking out 3 moves the choice
        // to 2, taking out 1 moves it to 1, where the former channel 2 now stands. Unknown
        // channels give -1 and are passed over.
        foreach (var index in channels.Select(channel => Channels.IndexOf(channel)).Where(static index => index >= 0).OrderDescending())
        {
            Channels.RemoveAt(index);
            if (index <= currentChannelIndex && currentChannelIndex > 0) ChangeCurrentChannel(currentChannelIndex - 1);
        }
    }

    public void ChangeCurrentChannel(string name)
    {
        // Direct channels are left out, so a friend who is called like a public channel can't be
        // chosen by name. Case doesn't matter: "world" finds "World".
        var found = Channels.FindIndex(channel => !channel.IsDirectMessageChannel && channel.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
        if (found >= 0) ChangeCurrentChannel(found);
        else ReceivedServerBroadcastMessage($"There is no channel \"{name}\".");
    }

    /// <summary>A talk that was begun goes on.</summary>
    public void DirectMessagePlayer(string name, Guid club)
    {
        // The pattern fails both for somebody who is no friend and for a friend who is offline;
        // past this block, friend is set and online.
        if (ChatTalks.Instance.Friends.FirstOrDefault(friend => friend.FriendClubID == club) is not { IsOnline: true } friend)
        {
            ReceivedServerBroadcastMessage($"{name} is offline or no friend.");
            return;
        }
        // Looks for the club and not the name, so one friend has one channel however often he is
        // written to.
        if (!Channels.Exists(channel => channel.DirectMessagePlayer == club)) AddChatChannel(new UIChatChannel(name, friend, club));
        ChangeCurrentChannel(Channels.FindIndex(channel => channel.DirectMessagePlayer == club));
        input.Focus();
    }

    public void Block(Guid club, bool isBlocked)
    {
        // The direct channel goes before the others are told, so they find the panel already
        // without it. Lifting a block doesn't bring it back.
        if (isBlocked) RemoveChatChannels([.. Channels.Where(channel => channel.DirectMessagePlayer == club)]);
        // Add and Remove return whether the set has changed; blocking somebody twice therefore
        // tells nobody a second time.
        if (isBlocked ? blocked.Add(club) : blocked.Remove(club)) BlockedChanged.Tell(this, static handler => handler());
    }

    public string ReplaceFilteredWords(string text) =>
        EnableLanguageFilter ? WordFilters.Aggregate(text, static (left, filter) => filter.Apply(left)) : text;

    public void ReceivedServerBroadcastMessage(string text) =>
        Write(new Label { Text = Format(ReplaceFilteredWords(text)), Style = Lettering.Note with { Color = ServerMessageColor }, Wraps = true });

    /// <summary>After Enter one may go on writing.</summary>
    public bool KeyPressed(KeyPress press) => press.Key == Key.Enter && Stage!.Keyboard.Focused == input;

    void IChatUI.OnDirectChatConnected() => ChatHubManager.Instance.ConnectGlobalChat();

    void IChatUI.OnGlobalMessageReceived(ChatHubMessageBase messageBase) => Receive("World", messageBase);

    void IChatUI.OnAllianceMessageReceived(ChatHubMessageBase messageBase) => Receive("Alliance", messageBase);

    void IChatUI.OnDirectMessageReceived(ChatHubMessageBase messageBase) => Receive(null, messageBase);

    /// <summary>
    /// Registers only while shown; OnHidden undoes both calls, so messages don't reach a hidden
    /// panel through the callbacks.
    /// </summary>
    protected override void OnShown()
    {
        base.OnShown();
        ChatHubManager.Instance.AddChatUICallback(this);
        ChatHubManager.Instance.WatchWorld(looks: true);
        FadeInChatPanel();
    }

    protected override void OnHidden()
    {
        // Asked first, because the hub may already be gone when the panel is hidden.
        if (ChatHubManager.HasInstance)
        {
            ChatHubManager.Instance.RemoveChatUICallback(this);
            ChatHubManager.Instance.WatchWorld(looks: false);
        }
        base.OnHidden();
    }

    /// <summary>
    /// The server has no sender name, so the default format turns "Hello" into "[Server] : Hello".
    /// Needs the stage for its clock, and so a panel that has been added to it.
    /// </summary>
    private string Format(string text) => MessageFormat.Replace("{ChannelName}", "Server").Replace("{SenderName}", "").Replace("{Message}", text)
        .Replace("{Timestamp}", Stage!.Time.GetLocalNow().ToString(TimestampFormat, CultureInfo.InvariantCulture)).TrimStart();

    private void ChangeCurrentChannel(int index)
    {
        currentChannelIndex = index;
        input.Placeholder = Channels[index].Name;
    }

    /// <summary>
    /// The field is emptied first, whatever becomes of the text. "/channel alliance" is cut after
    /// the blank and chooses Alliance; without that blank it counts as an ordinary message. An
    /// obstacle is shown as it stands, while the reason that Say returns is a key and must be
    /// localized.
    /// </summary>
    private void Submit(string text)
    {
        var talk = Channels[currentChannelIndex].Talk;
        input.Text = "";
        if (text.StartsWith(ChannelCommand, StringComparison.Ordinal)) ChangeCurrentChannel(text[ChannelCommand.Length..].Trim());
        else if (talk.Obstacle is { } obstacle) ReceivedServerBroadcastMessage(obstacle);
        else if (talk.Say(text) is { } reason) ReceivedServerBroadcastMessage(Localize(reason));
    }

    /// <param name="channel">Null for what a friend says to nobody else.</param>
    private void Receive(string? channel, ChatHubMessageBase message)
    {
        // Messages without text, and those of blocked clubs, end here and leave no line; lines
        // already written stay when somebody is blocked later.
        if (ChatTexts.Of(message) is not { Length: > 0 } text || blocked.Contains(message.SenderClubID)) return;
        var color = channel is null ? DirectMessageColor : Ink.White;
        var line = new Row(10, vertical: Align.Start);
        // A direct message gets no channel link; its colour sets it apart instead.
        if (channel is not null) line.Add(new ChatLink($"[{channel}]", color, _ => ChangeCurrentChannel(channel)));
        line.Add(new ChatLink(message.SenderManagerName, color, _ => Whisper(message), link => OpenMenu(link, message)));
        // Starts at no width and grows into what the links leave free, so that long text wraps
        // inside the row.
        line.Add(new Label { Text = ReplaceFilteredWords(text), Style = Lettering.Note with { Color = color }, Wraps = true, Width = 0, Grow = 1 });
        Write(line);
    }

    private static bool IsOwn(ChatHubMessageBase message) => message.SenderClubID == UserManager.Instance.ClubData!.ID;

    private void Whisper(ChatHubMessageBase message)
    {
        if (!IsOwn(message)) DirectMessagePlayer(message.SenderManagerName, message.SenderClubID);
    }

    /// <summary>There is nothing to do with oneself.</summary>
    private void OpenMenu(ChatLink link, ChatHubMessageBase message)
    {
        var (name, club) = (message.SenderManagerName, message.SenderClubID);
        if (IsOwn(message)) return;
        // Taken out of the flow, as the popup has to lie over the panel instead of becoming one
        // more item in its column.
        Add(new ChatPopup(this, link,
            ("Whisper", () => Whisper(message)), ("Add friend", () => AskFriend(name, club)),
                ("Block", () => Block(club, isBlocked: true)))).InFlow = false;
    }

    private void AskFriend(string name, Guid club) => NetworkController.Instance.RequestFriend(club)
        .Otherwise(error => ReceivedServerBroadcastMessage(ServerError.Explain(error)))
        .Then(_ => ReceivedServerBroadcastMessage($"{name} has been asked."));

    private void Write(Element line)
    {
        lines.Add(line);
        // One line comes in and at most one goes: the 101st pushes out the oldest.
        if (lines.Children.Count > MaxMessages) lines.Children[0].Destroy();
        // Put off until after this call, so that the range can take in the new line. Without a
        // stage there is nothing to scroll yet.
        Stage?.Post(() => view.Offset = view.Range);
        FadeInChatPanel();
    }

    /// <summary>
    /// Makes the panel fully visible and starts the wait anew. The former fade must be stopped
    /// first, or it would go on dimming a panel that has just got a message. Halfway through the
    /// fade the opacity is 0.7. AutoFadeOut and AutoFadeDelay are read only here, so a change takes
    /// effect with the next message or showing.
    /// </summary>
    private void FadeInChatPanel()
    {
        Opacity = 1;
        StopTweens(nameof(AutoFadeOut));
        if (AutoFadeOut)
            Animate(FadeSeconds, progress => Opacity = float.Lerp(1, FadedOpacity, progress), delay: AutoFadeDelay, property: nameof(AutoFadeOut));
    }
}

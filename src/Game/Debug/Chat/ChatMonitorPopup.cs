using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Debug.Chat;

/// <summary>What the chat server holds: its channels, and who is in the chosen one and says what. It follows changes.</summary>
internal sealed class ChatMonitorPopup : BasePopup
{
    private const float SecondsBetweenLooks = 1;

    private readonly Label onlineText = new() { Style = Lettering.Strong };
    private readonly Table<ChatState.Channel> channels;
    private readonly ChannelPanel panel = new() { Width = 0, Grow = 1 };
    private Guid chosen;

    public ChatMonitorPopup()
    {
        channels = new Table<ChatState.Channel>(
            new("Channel", 0, static channel => channel.Id == Guid.Empty ? channel.Type : $"{channel.Type} {channel.Id.ToString()[..8]}")
            {
                Align = Align.Start, Style = Lettering.Note,
            },
            new("There", 80, static channel => $"{channel.Members.Count}"), new("Said", 80, static channel => $"{channel.Messages}"))
        {
            RowHeight = 56, RowClicked = Choose, IsMarked = channel => channel.Id == chosen,
        };
        Frame = new PopupFrame("Chat monitor", 1400, 960)
        {
            Body = [new Row(24, vertical: Align.Stretch) { Grow = 1, Children = [new Column(16) { Width = 480, Children = [onlineText, channels] }, panel] }],
        };
    }

    protected override void OnShown()
    {
        base.OnShown();
        Run(Follow());
    }

    private IEnumerator<Wait> Follow()
    {
        while (true)
        {
            NetworkController.Instance.DebugChatState().Otherwise(Explain).Then(Show);
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        }
    }

    private void Explain(string error) => onlineText.Text = $"The server doesn't tell: {error}";

    private void Choose(ChatState.Channel channel)
    {
        chosen = channel.Id;
        channels.Refresh();
        panel.Show(channel);
    }

    private void Show(ChatState state)
    {
        onlineText.Text = $"online player : {state.Players.Count}";
        channels.Items = [new ChatState.Channel(Guid.Empty, "Lobby", [.. state.Players.Select(static player => player.Name)], 0, []), .. state.Channels];
        panel.Show(channels.Items.FirstOrDefault(channel => channel.Id == chosen));
    }
}

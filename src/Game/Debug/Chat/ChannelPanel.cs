using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Debug.Chat;

/// <summary>One channel of the chat: who is in it, and what was said there, the newest first.</summary>
internal sealed class ChannelPanel : Column
{
    private readonly Label members = new() { Style = Lettering.Note, Wraps = true };
    private readonly Label messages = new() { Style = Lettering.Note, Wraps = true };
    private readonly Label totalMessageReceivedText = new() { Style = Lettering.Strong };

    public ChannelPanel() : base(12)
    {
        Add(new Label { Text = "Members", Style = Lettering.Strong });
        Add(Box(members)).Height = 180;
        Add(totalMessageReceivedText);
        Add(Box(messages)).Grow = 1;
        Show(null);
    }

    public void Show(ChatState.Channel? channel)
    {
        members.Text = channel is null ? "Choose a channel." : string.Join(", ", channel.Members);
        totalMessageReceivedText.Text = $"Messages: {channel?.Messages ?? 0}";
        messages.Text = channel is null ? "" : string.Join('\n', channel.Last.AsEnumerable().Reverse().Select(Describe));
    }

    private static Panel Box(Label text) => new()
    {
        Fill = Surface.Head, Radius = 16, ClipsChildren = true, Children = [new ScrollView { Place = Place.Inside(new Insets(16, 12)), Content = text }],
    };

    private static string Describe(string message)
    {
        if (!ChatHubMessageHelper.TryGetChatHubMessageBase(message, out var read)) return message;
        return $"{read.Date:HH:mm:ss}  {read.SenderClubName} : {(ChatTexts.Of(read) is { Length: > 0 } text ? text : $"{read.Type}")}";
    }
}

using Newtonsoft.Json;
using Quendrix.Game.Chat.Hub;
using Quendrix.Model.Chat;
using Quendrix.Model.Social;

namespace Quendrix.Game.Tests.Chat;

/// <summary>
/// A history arrives in parts: a number announces how many follow, "!" is a part that can't be read, "-" the end of the
/// connection.
/// </summary>
public sealed class ChatLinkTests
{
    [Theory]
    [InlineData("=0", "")]
    [InlineData("=2 b a", "a b")]
    [InlineData("b a =2", "a b")]
    [InlineData("=2 a a b", "a b")]
    [InlineData("=2 ! b", "b")]
    [InlineData("=2 a", null)]
    [InlineData("=3 a b - =1 a", "a")]
    public void It_is_there_once_all_parts_are(string steps, string? history)
    {
        var link = new ChatLink();
        link.Begin();
        List<ChatHubMessageBase>? whole = null;
        foreach (var step in steps.Split(' '))
        {
            if (step == "-")
            {
                link.Clear();
                link.Begin();
            }
            else
                whole = (step[0] == '=' ? link.Expect("channel", step[1] - '0')
                    : step == "!" ? link.Take(0, "rubbish")
                    : link.Take(step[0] - 'a', Package(step))) ?? whole;
        }
        Assert.Equal(history, whole is null ? null : string.Join(' ', whole.Select(static message => message.GetPreviewText())));
        Assert.Equal(whole is null ? ChatHubManager.ConnectionStatus.TryToConnect : ChatHubManager.ConnectionStatus.Connected, link.Status);
    }

    private static string Package(string text) => JsonConvert.SerializeObject(new ChatHistoryPackage(
        [new ChatMessageModel(default, Guid.Empty, ChatMessageType.ChatMessage, ChatHubMessageHelper.Write(new ChatHubTextMessage { TextMessage = text }))]));
}

using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Model.Social;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>
/// Managers of the computer's answer when they are spoken to: a friend always, others when they are named. Whoever greets the world hears one
/// of them; who says something in his alliance that they understand does too, unless managers talk with each other there. One answer at a
/// time is enough.
/// </summary>
internal static class Answers
{
    private static readonly TimeSpan Soon = TimeSpan.FromSeconds(20);
    private static readonly TimeSpan Quiet = TimeSpan.FromMinutes(10);

    public static void Prepare(Work work, ChatChannel channel, ChatHistory history, ChatMessageModel said)
    {
        if (history.Coming.Exists(message => message.Timestamp < work.Now + Soon) || Neighbours.Includes(work, said.MemberID)) return;
        if (!ChatHubMessageHelper.TryGetChatHubMessageBase(said.Message, out var message) || message is not ChatHubTextMessage text) return;
        var topic = Topics.Of(text.TextMessage);
        if (FindListener(work, channel, history, text, topic) is not { } listener) return;
        var delay = listener.NewRandom($"{said.Timestamp.Ticks}").Between(4.0, 15.0);
        Speech.Plan(work, channel, history, listener, work.Now.AddSeconds(delay), topic, text.SenderManagerName);
    }

    private static Neighbour? FindListener(Work work, ChatChannel channel, ChatHistory history, ChatHubTextMessage text, string topic)
    {
        if (channel.Type == ChatChannelType.Direct)
            return Guid.TryParse(text.ReceiverID, out var friend) ? Neighbours.Find(work, friend) : null;
        var listeners = channel.Type == ChatChannelType.Alliance ? Gossip.MembersOf(work, channel.ID) : Gossip.RivalsOf(work, text.SenderClubID);
        if (listeners.Find(listener => IsNamed(work.Look<ClubData>(listener.Club), text.TextMessage)) is { } named) return named;
        var isForThem = channel.Type == ChatChannelType.Alliance ? topic != "told" : topic == "greeted";
        if (!isForThem || listeners.Count == 0) return null;

        var others = history.Messages.Where(message => message.Timestamp > work.Now - Quiet && message.MemberID != text.SenderClubID);
        var isAnswered = others.Any(message => channel.Type == ChatChannelType.Global || message.MessageType == ChatMessageType.ChatMessage
            && !Neighbours.Includes(work, message.MemberID));
        return isAnswered ? null : listeners.MaxBy(listener => listener.Trait($"{text.Date.Ticks}"));
    }

    private static bool IsNamed(ClubData club, string text) => text.Contains(club.Name, StringComparison.OrdinalIgnoreCase)
        || club.ManagerName.Split(' ')
            .Any(name => name.Length > 2 && text.Split(' ', ',', '.', '!', '?', ':', '@').Contains(name, StringComparer.OrdinalIgnoreCase));
}

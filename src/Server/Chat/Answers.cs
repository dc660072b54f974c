using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>
/// Managers of the computer's answer when they are spoken to: a friend always, others when they are named, and one of them when somebody
/// greets everybody. One answer at a time is enough.
/// </summary>
internal static class Answers
{
    private static readonly TimeSpan Quiet = TimeSpan.FromMinutes(10);

    public static void Prepare(Work work, ChatChannel channel, ChatHistory history, ChatMessageModel said)
    {
        if (history.Coming.Count > 0 || Neighbours.Includes(work, said.MemberID)) return;
        if (!ChatHubMessageHelper.TryGetChatHubMessageBase(said.Message, out var message) || message is not ChatHubTextMessage text) return;
        var topic = Topics.Of(text.TextMessage);
        if (FindListener(work, channel, history, text, topic) is not { } listener) return;
        var delay = listener.NewRandom($"{said.Timestamp.Ticks}").Between(4.0, 15.0);
        Speech.Plan(work, channel, history, listener, work.Now.AddSeconds(delay), topic, text.SenderManagerName);
    }

    private static Neighbour? FindListener(Work work, ChatChannel channel, ChatHistory history, ChatHubTextMessage text, string topic)
    {
        if (channel.Type == ChatChannelType.Direct) return Guid.TryParse(text.ReceiverID, out var friend) ? Neighbours.Find(work, friend) : null;
        var listeners = channel.Type == ChatChannelType.Alliance ? Gossip.MembersOf(work, channel.ID) : Gossip.RivalsOf(work, text.SenderClubID);
        if (listeners.Find(listener => IsNamed(work.Look<ClubData>(listener.Club), text.TextMessage)) is { } named) return named;
        if (topic != "greeted" || listeners.Count == 0) return null;

        var hasAnswered = history.Messages.Exists(message => message.Timestamp > work.Now - Quiet && message.MemberID != text.SenderClubID);
        return hasAnswered ? null : listeners.MaxBy(listener => listener.Trait($"{text.Date.Ticks}"));
    }

    private static bool IsNamed(ClubData club, string text) => text.Contains(club.Name, StringComparison.OrdinalIgnoreCase)
        || club.ManagerName.Split(' ').Any(name => name.Length > 2 && text.Split(' ', ',', '.', '!', '?', ':', '@').Contains(name, StringComparer.OrdinalIgnoreCase));
}

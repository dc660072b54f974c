using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>What developers see of the chat.</summary>
partial class ChatSystem
{
    private const int Told = 50;

    public ChatState Describe()
    {
        lock (gate)
            return store.Run(work => new ChatState(
            [
                .. people.Keys.Select(club => new ChatState.Player(club, work.Look<ClubData>(club).Name)),
            ], [.. channels.Values.Select(channel => Describe(work, channel))]));
    }

    private static ChatState.Channel Describe(Work work, ChatChannel channel)
    {
        var messages = (work.TryLook<ChatHistory>(channel.ID, out var history) ? history.Messages : []).Concat(channel.Unsaved).ToList();
        var last = channel.Type == ChatChannelType.Direct ? [] : messages.TakeLast(Told).Select(static message => message.Message);
        return new ChatState.Channel(channel.ID, $"{channel.Type}",
        [
            .. channel.Members.Select(member => work.Look<ClubData>(member.Club).Name),
        ], messages.Count, [.. last]);
    }
}

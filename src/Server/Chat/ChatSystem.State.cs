using Quendrix.Model.Account;
using Quendrix.Model.Chat;

namespace Quendrix.Server.Chat;

/// <summary>What developers see of the chat.</summary>
partial class ChatSystem
{
    public ChatState Describe()
    {
        lock (gate)
            return store.Run(work => new ChatState(people.Count,
            [
                .. channels.Values.Select(channel => new ChatState.Channel(channel.ID, $"{channel.Type}",
                    [.. channel.Members.Select(member => work.Look<ClubData>(member.Club).Name)],
                    channel.Unsaved.Count + (work.TryGet<ChatHistory>(channel.ID, out var history) ? history.Messages.Count : 0))),
            ]));
    }
}

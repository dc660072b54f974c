using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Chat;

/// <summary>Who hears which channel.</summary>
partial class ChatSystem
{
    private void Join(Player_Chat member, ChatChannel channel)
    {
        if (channel.Members.Contains(member)) return;
        LeaveAll(member, channel.Type);
        store.Run(work => work.Attempt($"The gossip in {channel.ID}", () => Gossip.Prepare(work, channel, member.Club)));
        Settle([channel]);
        Enter(member, channel);
        Tell(member, channel.ID.ToString(), channel.Type, store.Run(work => work.Look<ChatHistory>(channel.ID).Messages.ToList()));
    }

    private static void Enter(Player_Chat member, ChatChannel channel)
    {
        if (channel.Members.Contains(member)) return;
        channel.Members.Add(member);
        member.Channels.Add(channel);
    }

    private void LeaveAll(Player_Chat member, ChatChannelType type)
    {
        foreach (var channel in member.Channels.Where(channel => channel.Type == type).ToList()) Leave(member, channel);
    }

    private void Leave(Player_Chat member, ChatChannel channel)
    {
        channel.Members.Remove(member);
        member.Channels.Remove(channel);
        if (channel.Members.Count > 0) return;
        if (channel.Unsaved.Count > 0 && !isClosed) Try(() => Settle([channel]));
        channels.Remove(channel.ID);
    }

    private ChatChannel Open(Guid id, ChatChannelType type)
    {
        if (!channels.TryGetValue(id, out var channel)) channels[id] = channel = new ChatChannel(id, type);
        return channel;
    }

    /// <summary>The first with room for one more.</summary>
    private ChatChannel FindWorld()
    {
        for (var number = 1; ; number++)
            if (Open(ChatDesk.WorldOf(number), ChatChannelType.Global) is { Members.Count: < Balance.Chats.LargestChannel } channel)
                return channel;
    }

    /// <summary>What two friends say reaches both, wherever they are.</summary>
    private ChatChannel OpenTalk(Guid club, Guid friend)
    {
        var talk = Open(ChatDesk.TalkOf(club, friend), ChatChannelType.Direct);
        foreach (var place in new[] { club, friend }.SelectMany(one => people.GetValueOrDefault(one) ?? [])) Enter(place, talk);
        return talk;
    }

    private void CloseTalk(Guid club, Guid friend)
    {
        if (!channels.TryGetValue(ChatDesk.TalkOf(club, friend), out var talk)) return;
        foreach (var member in talk.Members.ToList()) Leave(member, talk);
    }

    private static void Tell(Player_Chat member, string channel, ChatChannelType type, List<ChatMessageModel> messages)
    {
        var packages = ChatPackages.Of(messages);
        member.Send(new ConnectChannelResponseMessage { ChatChannelID = channel, TotalChatMessagePackage = packages.Count, ChannelType = type });
        foreach (var (index, package) in packages.Index())
            member.Send(new ChatHistoryResponseMessage { Index = index, ChannelType = type, Messages = package });
    }
}

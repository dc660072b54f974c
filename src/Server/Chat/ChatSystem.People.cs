using Quendrix.Model.Chat.Wire;

namespace Quendrix.Server.Chat;

/// <summary>Who comes and goes, and whose friends hear of it.</summary>
partial class ChatSystem
{
    /// <summary>Friends of the computer's who are there, by whom they are friends with.</summary>
    private readonly Dictionary<Guid, HashSet<Guid>> around = [];

    private void LogIn(Player_Chat sender, LoginMessage login)
    {
        if (sender.IsLoggedIn) return;
        if (login.ClubID != sender.Club.ToString() || !store.Run(sender.Ticket.IsWorthSomething))
        {
            sender.Cut();
            return;
        }
        sender.IsLoggedIn = true;
        var isNew = !people.TryGetValue(sender.Club, out var places);
        if (isNew) people[sender.Club] = places = [];
        places!.Add(sender);
        if (places.Count > Balance.Chats.Places) places[0].Cut();
        if (isNew) TellFriends(sender.Club, isOnline: true);
        Greet(sender);
        KeepTime();
    }

    private void Greet(Player_Chat sender)
    {
        var (friends, neighbours, alliance) = store.Run(work =>
        {
            var friends = ChatDesk.FriendsOf(work, sender.Club);
            return (friends, friends.Where(friend => ChatDesk.IsAround(work, friend)).ToHashSet(), ChatDesk.AllianceOf(work, sender.Club));
        });
        around[sender.Club] = neighbours;
        var there = friends.Where(friend => people.ContainsKey(friend) || neighbours.Contains(friend));
        sender.Send(new LoginResponseMessange { IsSuccess = true, FriendOnlineList = [.. there.Select(static friend => friend.ToString())] });
        Reunite(sender, friends);
        if (alliance is { } joined) Join(sender, Open(joined, ChatChannelType.Alliance));
    }

    /// <summary>What was said between friends until now comes in one history.</summary>
    private void Reunite(Player_Chat sender, List<Guid> friends)
    {
        var talks = friends.ToDictionary(friend => friend, friend => ChatDesk.TalkOf(sender.Club, friend));
        var known = store.Run(work => friends.Where(friend => work.TryGet<ChatHistory>(talks[friend], out _)).ToList());
        var open = known.Select(friend => OpenTalk(sender.Club, friend)).ToList();
        Settle(open);
        var messages = store.Run(work => open.SelectMany(talk => work.Look<ChatHistory>(talk.ID).Messages).ToList());
        if (messages.Count > 0)
            Tell(sender, "", ChatChannelType.Direct, [.. messages.OrderBy(static message => message.Timestamp).TakeLast(Balance.Chats.LongestReunion)]);
    }

    private void TellFriends(Guid club, bool isOnline)
    {
        var message = WireFormat.Write(new UpdateOnlineStatusMessage
        {
            OnlineMessageType = FriendOnlineMessageType.Normal, ClubID = club.ToString(), IsOnline = isOnline,
        });
        foreach (var friend in store.Run(work => ChatDesk.FriendsOf(work, club))) Send(friend, message);
    }

    /// <summary>Says only what is true: the friendship was made or ended on the game server before.</summary>
    private void TellFriendship(Guid club, Guid friend, FriendOnlineMessageType news)
    {
        var isMade = news == FriendOnlineMessageType.NewlyAdd;
        var (areFriends, isAround) = store.Run(work => (ChatDesk.AreFriends(work, club, friend), ChatDesk.IsAround(work, friend)));
        if (areFriends != isMade || !isAround && !people.ContainsKey(friend)) return;
        if (isAround && isMade) around[club].Add(friend);
        else around[club].Remove(friend);
        if (isMade) Settle([OpenTalk(club, friend)]);
        else CloseTalk(club, friend);
        Send(club, WireFormat.Write(new UpdateOnlineStatusMessage { OnlineMessageType = news, ClubID = friend.ToString(), IsOnline = isMade }));
        Send(friend, WireFormat.Write(new UpdateOnlineStatusMessage { OnlineMessageType = news, ClubID = club.ToString(), IsOnline = isMade }));
    }

    /// <summary>Friends of the computer's come and go too.</summary>
    private void WatchNeighbours()
    {
        foreach (var (club, before) in around.ToList())
        {
            var now = store.Run(work => ChatDesk.FriendsOf(work, club).Where(friend => ChatDesk.IsAround(work, friend)).ToHashSet());
            around[club] = now;
            foreach (var friend in now.Except(before).Concat(before.Except(now)))
                Send(club, WireFormat.Write(new UpdateOnlineStatusMessage
                {
                    OnlineMessageType = FriendOnlineMessageType.Normal, ClubID = friend.ToString(), IsOnline = now.Contains(friend),
                }));
        }
    }

    private void Send(Guid club, byte[] message)
    {
        foreach (var place in people.GetValueOrDefault(club) ?? []) place.Send(message);
    }
}

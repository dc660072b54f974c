using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Chat;

/// <summary>
/// Who is there, and who hears whom. Everything happens under one lock, and nobody waits for a game there: what it is told waits at its
/// <see cref="Player_Chat"/>. What clubs, friends and alliances are, the store knows.
/// </summary>
internal sealed partial class ChatSystem(Store store, GameServerOptions options) : IDisposable
{
    private readonly Lock gate = new();
    private readonly Dictionary<Guid, List<Player_Chat>> people = [];
    private readonly Dictionary<Guid, ChatChannel> channels = [];

    /// <summary>What each club may still say, from all its places. Whoever has flooded the others finds it again when he comes back.</summary>
    private readonly Dictionary<Guid, Allowance> allowances = [];
    private bool isClosed;

    /// <summary>Never throws: what one game sends is no other's business.</summary>
    public void Receive(Player_Chat sender, ReadOnlyMemory<byte> bytes)
    {
        lock (gate)
        {
            if (isClosed) return;
            var isAllowed = sender.Allowance.Take(options.Clock);
            if (sender.Allowance.IsAbused) sender.Cut();
            else Handle(sender, bytes, isAllowed);
        }
    }

    public void Leave(Player_Chat gone)
    {
        lock (gate)
        {
            gone.Cut();
            gone.IsLoggedIn = false;
            foreach (var channel in gone.Channels.ToList()) Leave(gone, channel);
            if (!people.TryGetValue(gone.Club, out var places) || !places.Remove(gone) || places.Count > 0) return;
            people.Remove(gone.Club);
            around.Remove(gone.Club);
            if (!isClosed) Try(() => TellFriends(gone.Club, isOnline: false));
        }
    }

    /// <summary>The old device hears nothing any more, and says nothing in the owner's name.</summary>
    public void Hear(Happening happened)
    {
        if (happened is not AccountMoved) return;
        lock (gate)
            foreach (var place in people.GetValueOrDefault(happened.Club)?.ToList() ?? []) Leave(place);
    }

    public void Dispose()
    {
        lock (gate)
        {
            if (isClosed) return;
            SaveAll();
            isClosed = true;
            closing.Cancel();
        }
    }

    private void Handle(Player_Chat sender, ReadOnlyMemory<byte> bytes, bool isAllowed)
    {
        WireMessage message;
        try
        {
            message = WireFormat.Read(bytes);
        }
        catch (FormatException)
        {
            return;
        }
        if (message is ChatMessage said)
            Answer(sender, MaySay(sender.Club) && isAllowed && sender.IsLoggedIn && TrySay(sender, said));
        else if (message is LoginMessage login) Try(() => LogIn(sender, login));
        // Whoever comes back breathless hears the others all the same: his game waits for the answer.
        else if (sender.IsLoggedIn) Try(() => Obey(sender, message));
    }

    private void Obey(Player_Chat sender, WireMessage message)
    {
        switch (message)
        {
            case JoinAllianceChannelMessage join when Guid.TryParse(join.ChatChannelID, out var alliance):
                if (store.Run(work => ChatDesk.AllianceOf(work, sender.Club)) == alliance)
                    Join(sender, Open(alliance, ChatChannelType.Alliance));
                break;
            case LeaveAllianceChannelMessage:
                LeaveAll(sender, ChatChannelType.Alliance);
                break;
            case JoinGlobalChatChannelMessage:
                if (!sender.Channels.Any(static channel => channel.Type == ChatChannelType.Global)) Join(sender, FindWorld());
                break;
            case LeaveGlobalChatChannelMessage:
                LeaveAll(sender, ChatChannelType.Global);
                break;
            case AcceptFriendMessage accept when Guid.TryParse(accept.FriendClubID, out var friend):
                TellFriendship(sender.Club, friend, FriendOnlineMessageType.NewlyAdd);
                break;
            case RemoveFriendMessage remove when Guid.TryParse(remove.FriendClubID, out var friend):
                TellFriendship(sender.Club, friend, FriendOnlineMessageType.JustKick);
                break;
        }
    }

    private bool MaySay(Guid club)
    {
        if (!allowances.TryGetValue(club, out var allowance)) allowances[club] = allowance = new Allowance();
        return allowance.Take(options.Clock);
    }

    private bool TrySay(Player_Chat sender, ChatMessage said)
    {
        var hasArrived = false;
        Try(() => hasArrived = Say(sender, said));
        return hasArrived;
    }

    private bool Say(Player_Chat sender, ChatMessage said)
    {
        if (!Guid.TryParse(said.TargetPlayerIdentifier, out var target)) return false;
        if (store.Run(work => ChatDesk.Sign(work, sender.Club, said, target)) is not { } message) return false;

        var channel = said.ChatType == ChatChannelType.Direct ? OpenTalk(sender.Club, target) : channels.GetValueOrDefault(target);
        if (channel?.Type != said.ChatType) return false;
        if (channel.Type == ChatChannelType.Alliance) DropStrangers(channel);
        if (!channel.Members.Contains(sender)) return false;

        var text = ChatHubMessageHelper.Write(message);
        channel.Send(WireFormat.Write(new ChatMessage
        {
            Message = text, ChatType = said.ChatType, TargetPlayerIdentifier = said.TargetPlayerIdentifier,
        }), except: sender);
        if (ChatHubMessageHelper.KeptAs(message) is { } kind && (said.IsNeededToSave || channel.Type != ChatChannelType.Alliance))
            Keep(channel, new ChatMessageModel(message.Date, sender.Club, kind, text));
        return true;
    }

    /// <summary>
    /// Whoever has left the alliance, or was sent away, hears it no more, whatever his game says. The last thing that he hears is
    /// why.
    /// </summary>
    private void DropStrangers(ChatChannel channel)
    {
        var strangers = store.Run(work => channel.Members.Where(member => ChatDesk.AllianceOf(work, member.Club) != channel.ID)
            .ToDictionary(static member => member, member => work.Look<ClubData>(member.Club).Name));
        foreach (var (stranger, name) in strangers)
        {
            var farewell = new ChatHubAllianceNotification { NotificationType = ChatHubNotificationType.RefreshAlliancePage, kickedClubNames = [name] };
            stranger.Send(new ChatMessage
            {
                Message = ChatHubMessageHelper.Write(farewell), ChatType = channel.Type, TargetPlayerIdentifier = channel.ID.ToString(),
            });
            Leave(stranger, channel);
        }
    }

    private void Try(Action run)
    {
        try
        {
            run();
        }
        catch (Exception failure)
        {
            options.Log($"The chat failed: {failure}");
        }
    }
}

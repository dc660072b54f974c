using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>Looks up who somebody is, whose friend and in which alliance, and lets nobody speak as another.</summary>
internal static class ChatDesk
{
    /// <summary>Of the text that travels: names, dates and brackets come on top of what was typed.</summary>
    private const int LongestMessage = 4000;

    /// <summary>Clocks differ a little, and what was written without a connection comes later.</summary>
    private static readonly TimeSpan Ahead = TimeSpan.FromMinutes(2);
    private static readonly TimeSpan Behind = TimeSpan.FromDays(1);

    /// <summary>The channel for everybody with this number, from 1.</summary>
    public static Guid WorldOf(int number) => new(number, 0, 0, new byte[8]);

    /// <summary>Where the talk of two clubs is kept.</summary>
    public static Guid TalkOf(Guid one, Guid other) => new([.. one.ToByteArray().Zip(other.ToByteArray(), static (a, b) => (byte)(a ^ b))]);

    public static Guid? AllianceOf(Work work, Guid club) =>
        work.Look<ClubData>(club) is { JoinedAlliance: true } member ? member.AllianceID : null;

    public static List<Guid> FriendsOf(Work work, Guid club) =>
        [.. work.Look<ClubData>(club).FriendList.Where(friend => AreFriends(work, club, friend))];

    /// <summary>A friendship has two sides; those of the computer's keep no list.</summary>
    public static bool AreFriends(Work work, Guid club, Guid friend) => club != friend && work.Look<ClubData>(club).FriendList.Contains(friend)
        && (Neighbours.Includes(work, friend) || work.Look<ClubData>(friend).FriendList.Contains(club));

    /// <summary>A manager of the computer's who looks after his club at the moment.</summary>
    public static bool IsAround(Work work, Guid club) =>
        Neighbours.Find(work, club) is { } neighbour && work.Now - neighbour.GetLastVisit(work.Now) < Balance.Chats.Stay;

    /// <summary>The message with the sender's true names; null when he may not say it there.</summary>
    public static ChatHubMessageBase? Sign(Work work, Guid sender, ChatMessage said, Guid target)
    {
        if (said.Message is not { Length: <= LongestMessage } || !ChatHubMessageHelper.TryGetChatHubMessageBase(said.Message, out var message)) return null;
        if (work.ManagerOf(sender) is not { } manager || message.SenderClubID != sender) return null;
        if (message.Date > work.Now + Ahead || message.Date < work.Now - Behind) return null;

        var mayHear = said.ChatType switch
        {
            ChatChannelType.Direct => AreFriends(work, sender, target),
            ChatChannelType.Alliance => AllianceOf(work, sender) == target,
            _ => true,
        };
        if (!mayHear || !IsAllowed(work, message, said.ChatType, target)) return null;

        var club = work.Look<ClubData>(sender);
        (message.SenderClubName, message.SenderManagerName) = (club.Name, club.ManagerName);
        message.SenderFBID = manager.Facebook.Length > 0 ? manager.Facebook : null;
        message.CustomParameters = [];
        return message;
    }

    /// <summary>Managers say texts alone. What changes in an alliance the server tells itself: see <see cref="AllianceHerald"/>.</summary>
    private static bool IsAllowed(Work work, ChatHubMessageBase message, ChatChannelType type, Guid target) => message is ChatHubTextMessage text
        && text.Receiver == ReceiverOf(type) && Guid.TryParse(text.ReceiverID, out var receiver) && receiver == target
        && ChatRules.WhyNot(text.TextMessage) is null;

    private static ChatHubTextMessage.ReceiverType ReceiverOf(ChatChannelType type) => type switch
    {
        ChatChannelType.Direct => ChatHubTextMessage.ReceiverType.Direct,
        ChatChannelType.Alliance => ChatHubTextMessage.ReceiverType.Alliance,
        ChatChannelType.Global => ChatHubTextMessage.ReceiverType.Global,
        _ => ChatHubTextMessage.ReceiverType.None,
    };
}

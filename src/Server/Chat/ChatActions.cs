using Quendrix.Model.Chat;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.Social;

namespace Quendrix.Server.Chat;

/// <summary>Lets the game open its second connection, and tells it with whom its manager talks there.</summary>
public sealed class ChatActions : Feature
{
    public ChatTicketReply GetChatTicket() => new(ChatTicket.Write(Work, Account));

    /// <summary>Whoever is no friend is left out.</summary>
    public FriendDetailsReply GetSpecificFriendDetails(List<Guid> friendList) =>
        new([.. friendList.Distinct().Where(friend => ChatDesk.AreFriends(Work, ClubId, friend)).Select(friend => People.Describe(Work, Club, friend))]);
}

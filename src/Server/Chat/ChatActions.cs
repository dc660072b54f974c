using Quendrix.Model.Account;
using Quendrix.Model.Chat;
using Quendrix.Model.Club;
using Quendrix.Model.Social;
using Quendrix.Server.Actions;
using Quendrix.Server.World;

namespace Quendrix.Server.Chat;

/// <summary>Lets the game open its second connection, and tells it with whom its manager talks there.</summary>
public sealed class ChatActions : Feature
{
    public ChatTicketReply GetChatTicket() => new(ChatTicket.Write(Work, Account));

    /// <summary>Whoever is no friend is left out.</summary>
    public FriendDetailsReply GetSpecificFriendDetails(List<Guid> friendList) =>
        new([.. friendList.Distinct().Where(friend => ChatDesk.AreFriends(Work, ClubId, friend)).Select(Describe)]);

    private FriendDetail Describe(Guid friend)
    {
        var club = Work.Look<ClubData>(friend);
        var manager = Work.ManagerOf(friend);
        return new FriendDetail
        {
            ID = friend,
            FBID = manager?.Facebook ?? "",
            ClubName = club.Name,
            ClubEmblem = club.Emblems.GetValueOrDefault(club.ActiveEmblemID),
            ManagerLevel = club.ManagerLevel,
            LeagueLevel = club.ClubLevel,
            ManagerName = club.ManagerName,
            AllianceMate = Club.JoinedAlliance && club.JoinedAlliance && club.AllianceID == Club.AllianceID,
            LastLoginDate = manager?.LastVisit ?? Neighbours.Find(Work, friend)?.GetLastVisit(Now) ?? default,
        };
    }
}

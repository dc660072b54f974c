using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Chat;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>Finding friends, asking them, and being asked.</summary>
public sealed class FriendActions : Feature
{
    private Friendships Friendships => new(Work);

    public FriendListReply GetFriendList()
    {
        new FriendlyNeighbours(Work).Settle(ClubId);
        return Describe();
    }

    /// <summary>The manager's own club and his friends aren't among those that are found.</summary>
    public FriendSearchReply SearchFriendByClubName(string clubName)
    {
        // Everybody can be found, also those whom nobody has met yet.
        Neighbours.Of(Work);
        var club = Club;
        var found = Work.FindClubs(clubName, Balance.Rewards.Friends.MaximumFriendsReturnBySearch, club.FriendList.Append(ClubId));
        return new FriendSearchReply(People.Describe(Work, club, found), [.. Work.GetOrAdd<FriendBook>(ClubId).Asked.Keys]);
    }

    /// <summary>
    /// The manager's friends in the social network, as he says. Everybody sees the ids of others there, so they are asked like anybody else.
    /// </summary>
    public FriendListReply AddFacebookFriends(List<string>? fbFriends)
    {
        foreach (var person in fbFriends ?? [])
            if (Work.FindName(NameKind.Facebook, person) is { } manager && Work.Look<ManagerAccount>(manager).ClubId is var friend && CanAsk(friend))
                RequestFriend(friend);
        return Describe();
    }

    /// <summary>Two who ask each other are friends at once.</summary>
    public FriendRequestReply RequestFriend(Guid friendClubId)
    {
        Refusal.If(friendClubId == ClubId, "error_friend_self");
        Refusal.If(!Work.TryGet<ClubData>(friendClubId, out var friend), "error_club_gone");
        Refusal.If(Club.FriendList.Contains(friendClubId), "error_friend_already");
        CheckRoom(friendClubId);
        if (Club.PendingFriendList.Contains(friendClubId)) Friendships.Join(ClubId, friendClubId);
        else if (!friend!.PendingFriendList.Contains(ClubId))
        {
            Refusal.If(HasManyRequests(friendClubId), "error_friend_requests_full");
            Friendships.Ask(ClubId, friendClubId);
        }
        return new FriendRequestReply(Success: true) { ClubData = Club };
    }

    public FriendRequestReply CancelRequestFriend(Guid friendClubId)
    {
        Refusal.If(!Friendships.Withdraw(ClubId, friendClubId), "request_no_longer_available");
        return new FriendRequestReply(Success: true);
    }

    /// <param name="acceptFriend">False declines, of which the other club isn't told.</param>
    public FriendAnswerReply AcceptFriend(Guid friendClubId, bool acceptFriend)
    {
        Refusal.If(!Club.PendingFriendList.Contains(friendClubId), "request_no_longer_available");
        if (acceptFriend)
        {
            CheckRoom(friendClubId);
            Friendships.Join(ClubId, friendClubId);
        }
        else Friendships.Withdraw(friendClubId, ClubId);
        var lists = Describe();
        return new FriendAnswerReply(Success: true, lists.FriendList, lists.PendingFriendList) { ClubData = Club };
    }

    public FriendListReply RemoveFriend(Guid friendClubId)
    {
        Refusal.If(!Friendships.Part(ClubId, friendClubId), "error_no_friend");
        return Describe();
    }

    /// <summary>Whoever is no friend is left out.</summary>
    public FriendDetailsReply GetSpecificFriendDetails(List<Guid> friendList) =>
        new([.. friendList.Distinct().Where(friend => ChatDesk.AreFriends(Work, ClubId, friend)).Select(friend => People.Describe(Work, Club, friend))]);

    private bool CanAsk(Guid friend) =>
        friend != ClubId && !Club.FriendList.Contains(friend) && !Friendships.IsFull(ClubId) && !Friendships.IsFull(friend) && !HasManyRequests(friend);

    private bool HasManyRequests(Guid club) => Work.Look<ClubData>(club).PendingFriendList.Count >= Balance.Rewards.MostFriendRequests;

    private void CheckRoom(Guid friend)
    {
        Refusal.If(Friendships.IsFull(ClubId), "error_friends_full");
        Refusal.If(Friendships.IsFull(friend), "error_friends_full_there");
    }

    /// <summary>Clubs that are gone are forgotten, so that the manager's lists are those that he sees.</summary>
    private FriendListReply Describe()
    {
        var club = Club;
        foreach (var list in new[] { club.FriendList, club.PendingFriendList })
            list.RemoveAll(other => !Work.TryLook<ClubData>(other, out _));
        return new FriendListReply(People.Describe(Work, club, club.FriendList), People.Describe(Work, club, club.PendingFriendList))
        {
            ClubData = club, AskedFriendList = [.. Work.GetOrAdd<FriendBook>(ClubId).Asked.Keys],
        };
    }
}

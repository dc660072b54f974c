using Quendrix.Model.Account;
using Quendrix.Model.Social;
using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>Who is friends with whom. Both clubs always know the same.</summary>
internal sealed class Friendships(Work work)
{
    private static FriendConfig Rules => Balance.Rewards.Friends;

    public bool IsFull(Guid club) => work.Look<ClubData>(club).IsFriendFull(Rules);

    public void Ask(Guid from, Guid to)
    {
        Add(work.Get<ClubData>(to).PendingFriendList, from);
        work.GetOrAdd<FriendBook>(from).Asked[to] = work.Now;
        TellNews(to);
    }

    /// <summary>The request is gone, whatever became of it.</summary>
    /// <returns>False when there was none.</returns>
    public bool Withdraw(Guid from, Guid to)
    {
        work.GetOrAdd<FriendBook>(from).Asked.Remove(to);
        TellNews(to);
        return work.TryGet<ClubData>(to, out var club) && club.PendingFriendList.Remove(from);
    }

    public void Join(Guid one, Guid other)
    {
        Withdraw(one, other);
        Withdraw(other, one);
        Add(work.Get<ClubData>(one).FriendList, other);
        Add(work.Get<ClubData>(other).FriendList, one);
        work.Tell(new FriendMade(one, other));
        work.Tell(new FriendMade(other, one));
    }

    /// <returns>False when they weren't friends.</returns>
    public bool Part(Guid one, Guid other)
    {
        if (work.TryGet<ClubData>(other, out var club)) club.FriendList.Remove(one);
        TellNews(other);
        return work.Get<ClubData>(one).FriendList.Remove(other);
    }

    private void TellNews(Guid club) => work.GetOrAdd<FriendBook>(club).HasNews = true;

    private static void Add(List<Guid> clubs, Guid club)
    {
        if (!clubs.Contains(club)) clubs.Add(club);
    }
}

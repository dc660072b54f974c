using Quendrix.Game.Core;

namespace Quendrix.Game.Social.Friends;

/// <summary>Whom the manager has asked to be friends, as the server last said. Wherever such a club is shown, its button knows it.</summary>
internal sealed class SentRequests : Singleton<SentRequests>
{
    private HashSet<Guid> clubs = [];

    public bool Contains(Guid club) => clubs.Contains(club);

    /// <summary>Whoever has become a friend since stays until a button has told it.</summary>
    public void Replace(HashSet<Guid> clubs) => this.clubs = [.. clubs, .. this.clubs.Where(UserManager.Instance.ClubData!.FriendList.Contains)];

    /// <returns>False when that was known.</returns>
    public bool Set(Guid club, bool isAsked) => isAsked ? clubs.Add(club) : clubs.Remove(club);
}

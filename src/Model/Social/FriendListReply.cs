using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="FriendList">The most experienced first.</param>
/// <param name="PendingFriendList">Who asks to be a friend.</param>
public sealed record FriendListReply(List<FriendDetail> FriendList, List<FriendDetail> PendingFriendList) : ServerReply
{
    /// <summary>Those whom the manager has asked himself, and who haven't answered.</summary>
    public HashSet<Guid>? AskedFriendList { get; init; }
}

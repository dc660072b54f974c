using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="FriendList">Clubs with the name that was looked for, or a part of it.</param>
/// <param name="PendingFriendList">Those whom the manager has asked to be friends, and who haven't answered.</param>
public sealed record FriendSearchReply(List<FriendDetail> FriendList, HashSet<Guid> PendingFriendList) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <summary>Friends, as somebody sees them.</summary>
public sealed record FriendDetailsReply(List<FriendDetail> FriendList) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <summary>A club was asked to be a friend, or isn't asked any more.</summary>
public sealed record FriendRequestReply(bool Success) : ServerReply
{
    public override bool IsDone => Success;
}

using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <summary>A request was accepted or declined; who the club's friends are now, and who still asks.</summary>
public sealed record FriendAnswerReply(bool Success, List<FriendDetail> FriendList, List<FriendDetail> PendingFriendList) : ServerReply
{
    public override bool IsDone => Success;
}

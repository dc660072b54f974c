using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="MentorDetail">Null when the mentor's club is gone; then the manager has none any more.</param>
public sealed record MentorReply(FriendDetail? MentorDetail) : ServerReply;

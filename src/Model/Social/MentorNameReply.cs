using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <summary>Who it is that an invitation comes from.</summary>
public sealed record MentorNameReply(string ManagerName) : ServerReply;

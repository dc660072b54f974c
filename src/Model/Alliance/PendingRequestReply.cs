using Quendrix.Model.Wire;

namespace Quendrix.Model.Alliance;

/// <summary>Whether the club has asked to join somewhere and waits for the answer.</summary>
public sealed record PendingRequestReply(bool Pending) : ServerReply;

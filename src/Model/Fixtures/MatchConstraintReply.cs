using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <param name="ReservedTime">When the clubs of a match play others, the earliest first.</param>
public sealed record MatchConstraintReply(List<DateTime> ReservedTime) : ServerReply;

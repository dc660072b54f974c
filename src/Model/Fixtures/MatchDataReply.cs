using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>How matches went. Without success a season begins or ends, and there is a new schedule.</summary>
public sealed record MatchDataReply(bool Success, List<MatchData>? MatchDataList) : ServerReply;

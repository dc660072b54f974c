using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>Both clubs before their match.</summary>
public sealed record MatchPreviewReply(MatchPreviewData MatchPreviewData) : ServerReply;

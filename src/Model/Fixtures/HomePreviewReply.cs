using Quendrix.Model.Wire;

namespace Quendrix.Model.Fixtures;

/// <summary>The next match. Without success the server knows of no such match.</summary>
public sealed record HomePreviewReply(bool Success, HomePageData? HomePageMatchPreviewData) : ServerReply;

using Quendrix.Model.Wire;

namespace Quendrix.Model.Cup;

/// <summary>What clubs have won lately.</summary>
public sealed record CupFeedReply(List<CupFeedEntry> Feed) : ServerReply;

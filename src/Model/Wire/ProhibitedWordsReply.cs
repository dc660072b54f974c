namespace Quendrix.Model.Wire;

/// <summary>Newer words that names and chat can't have, if there are any.</summary>
public sealed record ProhibitedWordsReply(bool IsUpdate, string? Version, List<string> Words) : ServerReply;

namespace Quendrix.Model.Wire;

/// <summary>A language's newer texts, if there are any.</summary>
public sealed record TextsReply(bool IsUpdate, string? LangID, string? Version, Dictionary<string, string>? Data) : ServerReply;

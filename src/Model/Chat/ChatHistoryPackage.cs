using Newtonsoft.Json;

namespace Quendrix.Model.Chat;

/// <summary>A part of a channel's messages, the oldest first, as it travels.</summary>
[method: JsonConstructor]
public sealed record ChatHistoryPackage(List<ChatMessageModel> ChatHistories);

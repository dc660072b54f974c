using Quendrix.Model.Social;

namespace Quendrix.Model.Chat;

/// <summary>A message as channels keep it.</summary>
public sealed record ChatMessageModel(DateTime Timestamp, Guid MemberID, ChatMessageType MessageType, string Message);

using Quendrix.Model.Wire;

namespace Quendrix.Model.Social;

/// <param name="TotalFbShare">How often the manager has shared something of the game.</param>
public sealed record ShareCountReply(int TotalFbShare) : ServerReply;

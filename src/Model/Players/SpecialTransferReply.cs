using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <summary>The players whom the club is offered for tokens.</summary>
public sealed record SpecialTransferReply(SpecialTransferPlayer SpecialTransferPlayer) : ServerReply;

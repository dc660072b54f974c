using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

public sealed record PlayerViewReply(PlayerViewData PlayerView) : ServerReply;

using Quendrix.Model.Club;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <param name="Jersey">What his club wears; null for a player without one.</param>
public sealed record PlayerViewReply(PlayerViewData PlayerView, ClubJerseyData? Jersey = null) : ServerReply;

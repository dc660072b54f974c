using Quendrix.Model.Wire;

namespace Quendrix.Model.Players;

/// <param name="AvailableSlot">So many players can be promoted at once.</param>
public sealed record PromoterSlotsReply(int AvailableSlot) : ServerReply;

using Quendrix.Server.Events;

namespace Quendrix.Server.Players;

/// <summary>The agency has begun to make players famous.</summary>
public sealed record PlayersPromoted(Guid Club, int Players) : Happening(Club);

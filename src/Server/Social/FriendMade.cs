using Quendrix.Server.Events;

namespace Quendrix.Server.Social;

/// <summary>Told for each of the two clubs.</summary>
public sealed record FriendMade(Guid Club, Guid Friend) : Happening(Club);

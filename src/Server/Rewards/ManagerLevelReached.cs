using Quendrix.Server.Events;

namespace Quendrix.Server.Rewards;

/// <summary>Told for each level, one after the other.</summary>
public sealed record ManagerLevelReached(Guid Club, int Level) : Happening(Club);

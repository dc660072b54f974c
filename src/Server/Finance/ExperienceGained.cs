using Quendrix.Server.Events;

namespace Quendrix.Server.Finance;

/// <summary>A reward for a manager's own experience.</summary>
public sealed record ExperienceGained(Guid Club, int Xp) : Happening(Club);

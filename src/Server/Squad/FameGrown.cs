using Quendrix.Server.Events;

namespace Quendrix.Server.Squad;

/// <summary>A club is more famous than it ever was.</summary>
/// <param name="Before">The most it had been.</param>
public sealed record FameGrown(Guid Club, long Before, long Fame) : Happening(Club);

using Quendrix.Server.Events;

namespace Quendrix.Server.Finance;

/// <summary>A reward that goes to the club's alliance, in thousands.</summary>
public sealed record FundGained(Guid Club, int Fund) : Happening(Club);

using Quendrix.Model.Ground;
using Quendrix.Server.Events;

namespace Quendrix.Server.Ground;

/// <param name="Level">That it has now.</param>
public sealed record FacilityUpgraded(Guid Club, FacilityType Facility, int Level) : Happening(Club);

using Quendrix.Model.Ground;
using Quendrix.Server.Events;

namespace Quendrix.Server.Ground;

/// <summary>A building has reached a new level.</summary>
public sealed record BuildingRaised(Guid Club, FacilityType Facility, int Level) : Happening(Club);

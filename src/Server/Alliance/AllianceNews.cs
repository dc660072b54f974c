using Quendrix.Server.Events;

namespace Quendrix.Server.Alliance;

/// <summary>Something that a member has done or met with, and all others may hear of.</summary>
/// <param name="Time">When: what members of the computer's do is told once somebody looks.</param>
public abstract record AllianceNews(Guid Club, Guid Alliance, DateTime Time) : Happening(Club);

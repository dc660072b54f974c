using Quendrix.Server.Events;

namespace Quendrix.Server.Live;

/// <summary>The squads are locked and the match is played, though nobody knows how it ends yet.</summary>
public sealed record MatchBegun(Guid Club, PlayedMatch Match) : Happening(Club);

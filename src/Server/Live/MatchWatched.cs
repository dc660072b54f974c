using Quendrix.Server.Events;

namespace Quendrix.Server.Live;

/// <summary>A manager has seen his league match, perhaps before it is over.</summary>
public sealed record MatchWatched(Guid Club, PlayedMatch Match) : Happening(Club);

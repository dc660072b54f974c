using Quendrix.Server.Events;

namespace Quendrix.Server.Live;

/// <summary>A manager has seen his league match, perhaps before it is over, or read about it.</summary>
public sealed record MatchWatched(Guid Club, PlayedMatch Match) : Happening(Club);

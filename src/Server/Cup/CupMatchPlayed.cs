using Quendrix.Server.Live;

namespace Quendrix.Server.Cup;

public sealed record CupMatchPlayed(Guid Club, PlayedMatch Match) : MatchPlayed(Club, Match);

namespace Quendrix.Server.Live;

public sealed record LeagueMatchPlayed(Guid Club, PlayedMatch Match) : MatchPlayed(Club, Match);

namespace Quendrix.Model.Fixtures;

public enum LeagueStatus
{
    None,
    PreSeason,
    LeagueStarting,
    LeagueReady,
    LeagueEnding,
}

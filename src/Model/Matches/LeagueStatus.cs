/*
 * Lists a league's stages, numbered from 0 by position; None is the default.
 */
namespace Quendrix.Model.Matches;

public enum LeagueStatus
{
    None,
    PreSeason,
    LeagueStarting,
    LeagueReady,
    LeagueEnding,
}

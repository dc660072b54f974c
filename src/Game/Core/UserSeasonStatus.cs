namespace Quendrix.Game.Core;

/// <summary>Whether the club's league is being played.</summary>
public enum UserSeasonStatus
{
    None,
    OffSeasonLeague,
    SeasonLeague,
}

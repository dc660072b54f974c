/*
 * Roles by which scenarios find players; Player2DInfo derives them from positions.
 */
namespace Quendrix.Game.Live.Field.Scenarios;

public enum PlayerType
{
    WicketKeeper,
    Bowler,
    BatsmanA,
    BatsmanB,
    Fielder,
}

namespace Quendrix.Game.Club.Trophies;

public enum CapColor
{
    Plain,
    Orange,
    Purple,
}

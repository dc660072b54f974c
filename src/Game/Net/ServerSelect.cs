namespace Quendrix.Game.Net;

/// <summary>Which of the known servers the game talks to.</summary>
public enum ServerSelect
{
    Production,
    Staging,
    Development,
    LocalServer,
}

namespace Quendrix.Game.Net;

/// <summary>Where a game server listens: its socket, and its HTTP end points for debugging.</summary>
public sealed record ServerAddress(Uri Socket, Uri Http)
{
    /// <summary>A server started alone on this machine.</summary>
    public static ServerAddress Local { get; } =
        new(new Uri("ws://127.0.0.1:8322/PublicGatewayWS/"), new Uri("http://127.0.0.1:8276/api/"));
}

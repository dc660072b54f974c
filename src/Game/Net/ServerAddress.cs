namespace Quendrix.Game.Net;

/// <summary>Where a game server listens: its socket, and its HTTP end points for debugging.</summary>
public sealed record ServerAddress(Uri Socket, Uri Http)
{
    /// <summary>A server started alone on this machine.</summary>
    public static ServerAddress Local { get; } =
        new(new Uri("ws://127.0.0.1:8322/PublicGatewayWS/"), new Uri("http://127.0.0.1:8276/api/"));

    /// <summary>Reads "http://127.0.0.1:8276": a server answers everything at each of its ports. Null for anything else.</summary>
    public static ServerAddress? TryParse(string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var http) && http.Scheme is "http" or "https"
            ? new ServerAddress(new UriBuilder(http)
            {
                Scheme = http.Scheme == "http" ? "ws" : "wss", Path = Local.Socket.AbsolutePath,
            }.Uri, new Uri(http, Local.Http.AbsolutePath))
            : null;
}

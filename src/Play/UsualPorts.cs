using System.Net;
using System.Net.Sockets;
using Quendrix.Engine;

namespace Quendrix.Play;

/// <summary>The ports that the server had last time. Other games on this machine find it there again.</summary>
internal sealed class UsualPorts(string folder)
{
    private readonly string path = Path.Combine(folder, "ports");

    /// <returns>Zero for one that isn't known, or that somebody else has taken.</returns>
    public (int Socket, int Http) Find()
    {
        var known = File.Exists(path) ? File.ReadAllText(path).Split(' ') : [];
        return (FreeOrZero(known.ElementAtOrDefault(0)), FreeOrZero(known.ElementAtOrDefault(1)));
    }

    public void Keep(int socket, int http)
    {
        try
        {
            File.WriteAllText(path, $"{socket} {http}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"UsualPorts: {exception.Message}");
        }
    }

    private static int FreeOrZero(string? text)
    {
        if (!ushort.TryParse(text, out var port)) return 0;
        try
        {
            using var probe = new TcpListener(IPAddress.Loopback, port);
            probe.Start();
            return port;
        }
        catch (SocketException)
        {
            return 0;
        }
    }
}

using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Account;
using Quendrix.Game.Net;
using Quendrix.Server;

namespace Quendrix.Play;

/// <summary>The server that plays the league on this machine. It starts when the game first asks for it, and ends with the game.</summary>
internal sealed class OwnServer(string passPhrase, bool isForDevelopers) : IDisposable
{
    private Task<GameServer>? start;

    /// <summary>One that couldn't start is tried again. Whoever tries again after hearing that his world is damaged begins a new one.</summary>
    public async Task<ServerAddress> Find(StageServices services)
    {
        var folder = Path.Combine(services.DataFolder, "Server");
        if (start?.Exception?.InnerException is InvalidDataException) GameServer.SetWorldAside(folder);
        if (start is null or { IsFaulted: true }) start = Task.Run(() => Start(folder, services.Preferences));
        var server = await start;
        return new ServerAddress(server.SocketAddress, new Uri(server.HttpAddress, "api/"));
    }

    public void Dispose() => start?.ContinueWith(static started =>
    {
        if (started.IsCompletedSuccessfully) started.Result.Dispose();
    }).Wait();

    private GameServer Start(string folder, Preferences preferences)
    {
        var ports = new UsualPorts(folder);
        var (socket, http) = ports.Find();
        var server = GameServer.Start(new GameServerOptions
        {
            Folder = folder, PassPhrase = passPhrase, SocketPort = socket, HttpPort = http, DebugCalls = isForDevelopers, Log = Log.Info,
        });
        if (server.Store.Restored is { } time) RestoredWorld.TellAfterLogin(preferences, time);
        ports.Keep(server.SocketAddress.Port, server.HttpAddress.Port);
        Log.Info($"Another game on this machine joins this one with QUENDRIX_SERVER={server.HttpAddress.GetLeftPart(UriPartial.Authority)}");
        return server;
    }
}

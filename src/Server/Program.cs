using Quendrix.Server;

// Usage: dotnet run --project src/Server [-- [FOLDER] [--debug]]
var folder = args.FirstOrDefault(arg => arg != "--debug") ??
    Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Quendrix", "Server");

using var server = GameServer.Start(new GameServerOptions
{
    Folder = folder,
    SocketPort = 8322,
    HttpPort = 8276,
    DebugCalls = args.Contains("--debug"),
    Log = Console.WriteLine,
});
Console.WriteLine($"The game server waits at {server.SocketAddress} and {server.HttpAddress}; its world is in {folder}.");
server.WaitForShutdown();

using Quendrix.Server;

// Usage: dotnet run --project src/Server [-- [FOLDER] [--any-port] [--debug]]
var folder = args.FirstOrDefault(arg => !arg.StartsWith("--")) ??
    Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Quendrix", "Server");
var anyPort = args.Contains("--any-port");

try
{
    using var server = GameServer.Start(new GameServerOptions
    {
        Folder = folder,
        SocketPort = anyPort ? 0 : 8322,
        HttpPort = anyPort ? 0 : 8276,
        PassPhrase = Environment.GetEnvironmentVariable("QUENDRIX_PHRASE") ?? "",
        DebugCalls = args.Contains("--debug"),
        Log = Console.WriteLine,
    });
    Console.WriteLine($"The game server waits at {server.SocketAddress} and {server.HttpAddress}; its world is in {folder}.");
    server.WaitForShutdown();
    return 0;
}
catch (Exception exception) when (exception is IOException or InvalidDataException or NotSupportedException)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}

using Quendrix.Engine.Platform;
using Quendrix.Game.Net;
using Quendrix.Game.Startup;
using Quendrix.Play;

// Without an address the game brings its own server.
ServerAddress? elsewhere = null;
if (args is ["--server", var text] && Uri.TryCreate(text, UriKind.Absolute, out var http) && http.Scheme is "http" or "https")
{
    elsewhere = new ServerAddress(new UriBuilder(ServerAddress.Local.Socket) { Host = http.Host }.Uri, new Uri(http, "/api/"));
}
else if (args.Length > 0)
{
    Console.Error.WriteLine("Usage: Quendrix [--server http://ADDRESS:PORT]");
    return 2;
}

using var own = new OwnServer();
return GameProgram.Run("Quendrix", stage => GameScenes.Begin(stage, new StartupSettings
{
    FindServer = () => elsewhere is null ? own.Find(stage.Services.DataFolder) : Task.FromResult(elsewhere),
}));

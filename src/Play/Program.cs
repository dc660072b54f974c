using Quendrix.Engine.Platform;
using Quendrix.Game.Net;
using Quendrix.Game.Startup;
using Quendrix.Play;
using Quendrix.Server;

// Without an address the game brings its own server.
var address = args is ["--server", var text] ? text : Environment.GetEnvironmentVariable("QUENDRIX_SERVER");
var elsewhere = ServerAddress.TryParse(address);
if (elsewhere is null && !string.IsNullOrEmpty(address) || args.Length > 0 && args is not ["--server", _])
{
    Console.Error.WriteLine("Usage: Quendrix [--server http://ADDRESS:PORT], or the address in QUENDRIX_SERVER");
    return 2;
}

var passPhrase = Environment.GetEnvironmentVariable("QUENDRIX_PHRASE") ?? "";
var isForDevelopers = Environment.GetEnvironmentVariable("QUENDRIX_DEBUG") == "1";
using var own = new OwnServer(passPhrase, isForDevelopers);
return GameProgram.Run("Quendrix", stage => GameScenes.Begin(stage, new StartupSettings
{
    FindServer = () => elsewhere is null ? own.Find(stage.Services) : Task.FromResult(elsewhere),
    FindVersion = static () => GameServer.Version,
    PassPhrase = passPhrase,
    IsForDevelopers = isForDevelopers,
}));

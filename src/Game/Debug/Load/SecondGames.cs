using System.Diagnostics;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;

namespace Quendrix.Game.Debug.Load;

/// <summary>Other games on this machine, each with a manager of its own, who play in the same world.</summary>
internal sealed class SecondGames : Singleton<SecondGames>
{
    private const float spawnInterval = 0.1f;

    /// <summary>By their managers' numbers. The first manager plays here.</summary>
    private readonly Dictionary<int, Process> games = [];

    /// <summary>Whoever has played before comes back, unless he is still there.</summary>
    /// <returns>Where the game keeps its files.</returns>
    public string Start()
    {
        var manager = Enumerable.Range(2, games.Count + 1).First(number => games.GetValueOrDefault(number) is not { HasExited: false });
        var folder = Path.Combine(Stage!.Services.DataFolder, "Managers", $"{manager}");
        var program = Environment.ProcessPath!;
        // Without a program file of its own it runs in that of the SDK.
        string[] arguments = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [Environment.GetCommandLineArgs()[0]] : [];
        var network = NetworkController.Instance;
        var start = new ProcessStartInfo(program, arguments);
        start.Environment["QUENDRIX_SERVER"] = network.Servers[network.ServerSelect].Http.GetLeftPart(UriPartial.Authority);
        start.Environment["QUENDRIX_DATA"] = folder;
        games[manager] = Process.Start(start)!;
        return folder;
    }

    public IEnumerator<Wait> SpawnClients(int clientCount)
    {
        for (var i = 0; i < clientCount; i++)
        {
            Start();
            yield return Wait.Seconds(spawnInterval);
        }
        DebugTools.Instance.Say($"{clientCount} games have begun.");
    }

    public void EndAll()
    {
        foreach (var game in games.Values) game.Kill();
    }
}

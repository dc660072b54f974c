using System.Diagnostics;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;

namespace Quendrix.Game.Debug.Load;

/// <summary>Other games on this machine, each with a manager of its own, who play in the same world.</summary>
internal sealed class SecondGames : Singleton<SecondGames>
{
    private const float spawnInterval = 0.1f;

    private readonly List<Process> games = [];

    /// <summary>Who has played before comes back, unless he is still there.</summary>
    /// <returns>Where the game keeps its files.</returns>
    public string Start()
    {
        games.RemoveAll(static game => game.HasExited);
        var folder = Path.Combine(Stage!.Services.DataFolder, "Managers", $"{games.Count + 2}");
        var program = Environment.ProcessPath!;
        // Without a program file of its own it runs in that of the SDK.
        string[] arguments = Path.GetFileNameWithoutExtension(program) == "dotnet" ? [Environment.GetCommandLineArgs()[0]] : [];
        var network = NetworkController.Instance;
        var start = new ProcessStartInfo(program, arguments);
        start.Environment["QUENDRIX_SERVER"] = network.Servers[network.ServerSelect].Http.GetLeftPart(UriPartial.Authority);
        start.Environment["QUENDRIX_DATA"] = folder;
        games.Add(Process.Start(start)!);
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
        foreach (var game in games) game.Kill();
    }
}

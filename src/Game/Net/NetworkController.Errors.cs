using Quendrix.Engine;

namespace Quendrix.Game.Net;

/// <summary>What fails in the game is told to the server, each fault once in a run.</summary>
partial class NetworkController
{
    private const int MostReports = 20;

    private readonly HashSet<string> reported = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        Log.Written += Report;
    }

    private void Report(LogLevel level, string message)
    {
        if (level == LogLevel.Error && (Stage.Current ?? Stage) == Stage) Stage?.Post(() => Report(message));
    }

    private void Report(string error)
    {
        if (!IsOpen || reported.Count == MostReports || !reported.Add(error)) return;
        var lines = error.Split('\n', 2);
        LogClientError(lines[0], lines.ElementAtOrDefault(1)).Quietly();
    }
}

using System.Collections.Concurrent;
using Quendrix.Engine;
using Xunit;

namespace Quendrix.Harness;

/// <summary>
/// What the running test has in the log, also from threads that it started. Errors since it opened its window make it fail,
/// by <see cref="NoLoggedErrorsAttribute"/>.
/// </summary>
public sealed class ErrorLog
{
    private static readonly ConcurrentDictionary<object, ErrorLog> Logs = [];

    private readonly ConcurrentQueue<(LogLevel Level, string Text)> lines = [];
    private readonly ConcurrentQueue<string> expected = [];
    private bool hasWindow;

    static ErrorLog() => Log.Written += static (level, line) => Own.lines.Enqueue((level, line));

    /// <summary>All lines from a level on.</summary>
    public static IEnumerable<string> Lines(LogLevel least = LogLevel.Info) =>
        Own.lines.Where(line => line.Level >= least).Select(static line => line.Text);

    /// <summary>The test is about this error: it must come, before or after this call.</summary>
    public static void Expect(string part) => Own.expected.Enqueue(part);

    private static object Test => TestContext.Current.Test ?? (object)"";

    private static ErrorLog Own => Logs.GetOrAdd(Test, static _ => new ErrorLog());

    /// <summary>Whoever calls this first makes it listen, so that no line of the first test is missed.</summary>
    internal static void Begin() => Logs.TryRemove(Test, out _);

    internal static void Start() => Own.hasWindow = true;

    internal static void Finish()
    {
        if (Logs.TryRemove(Test, out var log) && log.hasWindow) log.Check();
    }

    /// <summary>A text that is missing is a fault too, though the player only sees its key.</summary>
    private static bool IsFault((LogLevel Level, string Text) line) =>
        line.Level == LogLevel.Error || line.Text.StartsWith("localization key [", StringComparison.Ordinal);

    private void Check()
    {
        var errors = lines.Where(IsFault).Select(static line => line.Text).ToArray();
        var unexpected = errors.Where(error => !expected.Any(error.Contains)).ToArray();
        if (unexpected.Length > 0) throw new PlayException($"Errors in the log:\n{string.Join('\n', unexpected)}");
        if (expected.FirstOrDefault(part => !errors.Any(error => error.Contains(part))) is { } missing)
            throw new PlayException($"The log has no error with \"{missing}\".");
    }
}

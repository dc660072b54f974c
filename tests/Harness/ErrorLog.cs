using Quendrix.Engine;

namespace Quendrix.Harness;

/// <summary>
/// Errors in the log since the running test opened its window. <see cref="NoLoggedErrorsAttribute"/> makes them fail it.
/// </summary>
public static class ErrorLog
{
    private static readonly List<string> Errors = [];
    private static readonly List<string> Expected = [];

    /// <summary>The test is about this error: it must come, before or after this call.</summary>
    public static void Expect(string part)
    {
        lock (Errors) Expected.Add(part);
    }

    internal static void Start()
    {
        Log.Written -= Listen;
        Log.Written += Listen;
    }

    internal static void Finish()
    {
        Log.Written -= Listen;
        lock (Errors)
        {
            var unexpected = Errors.Where(static error => !Expected.Any(error.Contains)).ToArray();
            var missing = Expected.Find(static part => !Errors.Any(error => error.Contains(part)));
            Errors.Clear();
            Expected.Clear();
            if (unexpected.Length > 0) throw new PlayException($"Errors in the log:\n{string.Join('\n', unexpected)}");
            if (missing is not null) throw new PlayException($"The log has no error with \"{missing}\".");
        }
    }

    private static void Listen(LogLevel level, string message)
    {
        if (level != LogLevel.Error) return;
        lock (Errors) Errors.Add(message);
    }
}

using System.Collections.Concurrent;
using System.Diagnostics;

namespace Quendrix.Engine;

/// <summary>The engine log. Every line goes to all listeners; a program adds the console and a file.</summary>
public static class Log
{
    private static readonly ConcurrentDictionary<string, bool> Secrets = [];

    static Log() => Trace.Listeners.Add(new TraceToLog());

    /// <summary>Raised on the thread that logs.</summary>
    public static event Action<LogLevel, string>? Written;

    /// <summary>Blots out a text wherever it turns up in a line, be it in an error from elsewhere.</summary>
    public static void Conceal(string secret)
    {
        if (secret.Length > 0) Secrets[secret] = true;
    }

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Error(string what, Exception exception) => Write(LogLevel.Error, $"{what}: {exception}");

    private static void Write(LogLevel level, string message)
    {
        foreach (var (secret, _) in Secrets) message = message.Replace(secret, "***", StringComparison.OrdinalIgnoreCase);
        Written?.Invoke(level, message);
    }
}

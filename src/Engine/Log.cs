namespace Quendrix.Engine;

/// <summary>The engine log. Every line goes to all listeners; a program adds the console and a file.</summary>
public static class Log
{
    /// <summary>Raised on the thread that logs.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string message) => Write(LogLevel.Info, message);

    public static void Warning(string message) => Write(LogLevel.Warning, message);

    public static void Error(string message) => Write(LogLevel.Error, message);

    public static void Error(string what, Exception exception) => Write(LogLevel.Error, $"{what}: {exception}");

    private static void Write(LogLevel level, string message) => Written?.Invoke(level, message);
}

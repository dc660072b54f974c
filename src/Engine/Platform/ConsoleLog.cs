namespace Quendrix.Engine.Platform;

/// <summary>Shows the log to whoever started the program from a terminal.</summary>
internal static class ConsoleLog
{
    public static void Write(LogLevel level, string message) =>
        (level == LogLevel.Info ? Console.Out : Console.Error).WriteLine(message);
}

namespace Quendrix.Engine.Platform;

/// <summary>Tells whoever started the program from a terminal what is wrong, in a line each. The log file has the rest.</summary>
internal static class ConsoleLog
{
    public static void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Error) Console.Error.WriteLine(message.Split('\n', 2)[0].TrimEnd());
    }
}

using System.Globalization;

namespace Quendrix.Engine.Platform;

/// <summary>Keeps the log of this run in a file. The one before it, of the last run or full, stays beside it.</summary>
internal sealed class LogFile
{
    private const int FullAt = 5_000_000;

    private readonly string path;
    private readonly Lock writing = new();
    private StreamWriter? file;

    public LogFile(string folder)
    {
        path = Path.Combine(folder, "log.txt");
        Begin();
    }

    public void Write(LogLevel level, string message)
    {
        lock (writing)
        {
            if (file?.BaseStream.Length > FullAt) Begin();
            file?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {level,-7} {message}"));
        }
    }

    private void Begin()
    {
        file?.Dispose();
        file = null;
        try
        {
            if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, "old.txt"), overwrite: true);
            file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"There is no log file: {exception.Message}");
        }
    }
}

using System.Globalization;
using System.Numerics;
using System.Text;

namespace Quendrix.Engine.Platform;

/// <summary>Keeps the log of this run in a file. The one before it, of the last run or full, stays beside it.</summary>
internal sealed class LogFile
{
    private const int FullAt = 5_000_000;

    private readonly string path;
    private readonly Lock writing = new();
    private readonly Dictionary<string, int> errors = [];
    private readonly FolderClaim claim;
    private FileStream? file;
    private bool hasBegun;

    /// <param name="claim">While another game has the folder, the log there is that one's.</param>
    public LogFile(string folder, FolderClaim claim)
    {
        path = Path.Combine(folder, "log.txt");
        this.claim = claim;
    }

    public void Write(LogLevel level, string message)
    {
        lock (writing)
        {
            try
            {
                if (!claim.TryTake()) return;
                if (!hasBegun || file?.Length > FullAt) Begin();
                if (level == LogLevel.Error && !IsNews(message)) return;
                file?.Write(Encoding.UTF8.GetBytes(string.Create(CultureInfo.InvariantCulture,
                    $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {level,-7} {message}{Environment.NewLine}")));
            }
            catch (IOException)
            {
                // The disk is full. The console has the line, and the game goes on.
            }
        }
    }

    /// <summary>
    /// What fails in each frame is written the first, second, fourth, eighth time and so on, or it would soon push its cause out
    /// of the file.
    /// </summary>
    private bool IsNews(string error) => BitOperations.IsPow2(errors[error] = errors.GetValueOrDefault(error) + 1);

    private void Begin()
    {
        hasBegun = true;
        errors.Clear();
        file?.Dispose();
        file = null;
        try
        {
            if (File.Exists(path)) File.Move(path, Path.ChangeExtension(path, "old.txt"), overwrite: true);
            file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read | FileShare.Delete, bufferSize: 0);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"There is no log file: {exception.Message}");
        }
    }
}

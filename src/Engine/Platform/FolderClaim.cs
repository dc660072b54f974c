namespace Quendrix.Engine.Platform;

/// <summary>
/// A folder belongs to the first program that opens it, until that one ends. A second one may read there, and writes nothing.
/// </summary>
internal sealed class FolderClaim(string folder) : IDisposable
{
    private readonly Lock taking = new();
    private FileStream? file;

    /// <returns>Whether the folder is this program's now.</returns>
    public bool TryTake()
    {
        lock (taking)
        {
            if (file is not null) return true;
            try
            {
                file = new FileStream(Path.Combine(folder, "in use"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
                return true;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return false;
            }
        }
    }

    /// <summary>The end of the program does it too.</summary>
    public void Dispose()
    {
        lock (taking)
        {
            file?.Dispose();
            file = null;
        }
    }
}

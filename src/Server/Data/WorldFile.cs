using Microsoft.Data.Sqlite;

namespace Quendrix.Server.Data;

/// <summary>Where a world lies. Beside it is a copy of its last good state, which steps in for a file that is damaged or gone.</summary>
internal sealed class WorldFile(string folder)
{
    private readonly string path = Path.Combine(folder, "server.db");
    private readonly string spare = Path.Combine(folder, "server.last.db");

    /// <summary>From when the copy was that had to step in, if it had to.</summary>
    public DateTime? Restored { get; private set; }

    /// <exception cref="InvalidDataException">The world is damaged, and so is the copy.</exception>
    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    /// <exception cref="IOException">Another server has it, or it can't be written to.</exception>
    public Database Open(Action<string> log)
    {
        Directory.CreateDirectory(folder);
        try
        {
            if (new FileInfo(path) is not { Exists: true, Length: > 0 } && File.Exists(spare))
                throw new InvalidDataException($"The world in {folder} is gone.");
            return new Database(path, spare);
        }
        catch (InvalidDataException damage) when (File.Exists(spare))
        {
            log($"{damage.Message} Its copy steps in.");
            return OpenSpare();
        }
    }

    /// <summary>Keeps the world as it is now for a bad day.</summary>
    public void KeepSpare(Database database, Action<string> log)
    {
        try
        {
            if (database.IsWorthKeeping()) database.CopyTo(spare);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or SqliteException)
        {
            log($"The world has no copy: {exception.Message}");
        }
    }

    /// <summary>Makes room for another world. What was there stays beside it, for whoever wants to mend it.</summary>
    public void SetAside() => Move(path, spare);

    /// <summary>The copy stays as it is, also when it turns out not to be whole either: then all is left where it is.</summary>
    private Database OpenSpare()
    {
        var time = File.GetLastWriteTimeUtc(spare);
        var fresh = Path.Combine(folder, "server.fresh.db");
        try
        {
            File.Copy(spare, fresh, overwrite: true);
            using (var copy = new Database(fresh))
                if (!copy.HasManagers) throw new InvalidDataException($"The copy of the world in {folder} is empty.");
            Move(path);
            File.Move(fresh, path);
        }
        finally
        {
            foreach (var rest in new[] { "", "-wal", "-shm" }) File.Delete(fresh + rest);
        }
        Restored = time;
        return new Database(path);
    }

    private void Move(params string[] worlds)
    {
        var aside = Directory.CreateDirectory(Path.Combine(folder, $"damaged {DateTime.Now:yyyy-MM-dd HH-mm-ss.fff}"));
        foreach (var file in worlds.SelectMany(world => Directory.GetFiles(folder, Path.GetFileName(world) + "*")))
            File.Move(file, Path.Combine(aside.FullName, Path.GetFileName(file)));
    }
}

using Microsoft.Data.Sqlite;
using Quendrix.Model.Strings;

namespace Quendrix.Server.Data;

/// <summary>The file that keeps everything: documents by kind and id, and unique names that lead to them.</summary>
internal sealed partial class Database : IDisposable
{
    /// <summary>
    /// With these settings a commit is on the disk when it returns, and a second server is kept out. One by one, since of several
    /// statements in one command only the first reports its failure.
    /// </summary>
    private static readonly string[] Setup =
    [
        "pragma locking_mode = exclusive",
        "pragma journal_mode = wal",
        "pragma synchronous = full",
        "create table if not exists document (kind text, id text, body text not null, sum integer, primary key (kind, id)) without rowid",
        "create table if not exists name (kind text, name text, id text not null, sum integer, primary key (kind, name)) without rowid",
    ];

    // What SQLite calls them. The first is a statement that makes no sense to it: what it knows of the tables is wrong.
    private const int Senseless = 1;
    private const int Busy = 5;
    private const int ReadOnly = 8;
    private const int Damaged = 11;
    private const int Full = 13;
    private const int NoDatabase = 26;

    /// <summary>
    /// Since when clubs are known by the look of their names, managers by their clubs, the computer's by how long they have been
    /// there, and since when each record and name has its sum.
    /// </summary>
    private const int Version = 5;

    private readonly string path;
    private SqliteConnection connection;
    private readonly Dictionary<string, SqliteCommand> commands = [];

    /// <summary>By kind, in their order.</summary>
    private readonly Dictionary<string, OrderedDictionary<Guid, bool>> ids = [];

    /// <param name="spare">Where the same world may lie as it was before. Records that can't be read come from there.</param>
    /// <exception cref="InvalidDataException">What is damaged can't be made anew.</exception>
    /// <exception cref="NotSupportedException">A newer game has written it.</exception>
    /// <exception cref="IOException">Another server has it, or it can't be written to.</exception>
    public Database(string path, string? spare = null)
    {
        this.path = path;
        KeepPrivate(path);
        connection = Connect();
        try
        {
            Open();
            if (Command("pragma quick_check(1)").ExecuteScalar() is not "ok") throw new SqliteException("The check found damage.", Damaged);
            Mend(ReadVersion() < Version, spare);
        }
        catch (Exception exception)
        {
            Dispose();
            throw exception is SqliteException failure ? Explain(failure) : exception;
        }
    }

    public string? Read(string kind, Guid id) =>
        (string?)Command("select body from document where kind = $1 and id = $2", kind, id).ExecuteScalar();

    /// <summary>Kept in memory: to find the ids of large records, SQLite has to go through all of these.</summary>
    public IReadOnlyCollection<Guid> ReadIds(string kind)
    {
        if (!ids.TryGetValue(kind, out var known))
            ids[kind] = known = new OrderedDictionary<Guid, bool>(FindIds(kind).Select(static id => KeyValuePair.Create(id, true)));
        return known.Keys;
    }

    /// <summary>All records of a kind: of many small ones it takes a tenth of the time that reading each does.</summary>
    public IEnumerable<(Guid Id, string Body)> ReadAll(string kind)
    {
        using var rows = Command("select id, body from document where kind = $1 order by id", kind).ExecuteReader();
        while (rows.Read()) yield return (rows.GetGuid(0), rows.GetString(1));
    }

    private List<Guid> FindIds(string kind)
    {
        using var rows = Command("select id from document where kind = $1", kind).ExecuteReader();
        var ids = new List<Guid>();
        while (rows.Read()) ids.Add(rows.GetGuid(0));
        return ids;
    }

    public void Write(string kind, Guid id, string body)
    {
        Execute("replace into document values ($1, $2, $3, sum_of($1, $2, $3))", kind, id, body);
        if (ids.TryGetValue(kind, out var known) && !known.ContainsKey(id)) ids.Remove(kind);
    }

    public void Delete(string kind, Guid id)
    {
        Execute("delete from document where kind = $1 and id = $2", kind, id);
        ids.Remove(kind);
    }

    public Guid? FindName(string kind, string name)
    {
        var id = (string?)Command("select id from name where kind = $1 and name = $2", kind, name).ExecuteScalar();
        return id == null ? null : Guid.Parse(id);
    }

    /// <summary>Who has names with this part in them; those that begin with it first.</summary>
    public List<Guid> FindNames(string kind, string part, int count)
    {
        using var rows = Command("select id from name where kind = $1 and instr(name, $2) > 0 order by instr(name, $2), name limit $3", kind, part, count)
            .ExecuteReader();
        var ids = new List<Guid>();
        while (rows.Read()) ids.Add(rows.GetGuid(0));
        return ids;
    }

    public void WriteName(string kind, string name, Guid id) =>
        Execute("replace into name values ($1, $2, $3, sum_of($1, $2, $3))", kind, name, id);

    public void DeleteName(string kind, string name, Guid id) =>
        Execute("delete from name where kind = $1 and name = $2 and id = $3", kind, name, id);

    public void Begin()
    {
        if (!File.Exists(path)) PutBack();
        Execute("begin immediate");
    }

    public void Commit() => Execute("commit");

    /// <summary>A full disk has ended the transaction already.</summary>
    public void Rollback()
    {
        ids.Clear();
        if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0) Execute("rollback");
    }

    public void Dispose()
    {
        foreach (var command in commands.Values) command.Dispose();
        commands.Clear();
        connection.Dispose();
    }

    private Exception Explain(SqliteException failure) => failure.SqliteErrorCode switch
    {
        Busy => new IOException($"Another server has the world in {path}.", failure),
        Damaged or NoDatabase or Senseless => new InvalidDataException($"The world in {path} is damaged.", failure),
        ReadOnly when !new FileInfo(path).IsReadOnly => new InvalidDataException($"The world in {path} says that nobody may write to it.", failure),
        _ => new IOException($"The world in {path} can't be opened.", failure),
    };

    private long ReadVersion()
    {
        var version = (long)Command("pragma user_version").ExecuteScalar()!;
        if (version <= Version) return version;
        if (!version.Equals(Command("pragma application_id").ExecuteScalar())) throw new SqliteException("The version is damaged.", Damaged);
        throw new NotSupportedException($"{path} is a world of a newer game.");
    }

    private SqliteConnection Connect() =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 2 }.ToString());

    private void Open()
    {
        connection.Open();
        connection.CreateFunction<string?, string?, string?, long>("sum_of", SumOf, isDeterministic: true);
        connection.CreateFunction<string?, string>("look_of", static name => NameLook.Of(name ?? ""), isDeterministic: true);
        connection.CreateFunction<string?, bool>("is_id", static id => Guid.TryParse(id, out _), isDeterministic: true);
        connection.CreateFunction<string?, string?, bool>("is_readable",
            static (kind, body) => Document.CanRead(kind ?? "", body ?? ""), isDeterministic: true);
        foreach (var statement in Setup) Command(statement).ExecuteNonQuery();
    }

    /// <summary>Accounts are nobody else's business. SQLite gives its other files the same rights.</summary>
    private static void KeepPrivate(string path)
    {
        if (OperatingSystem.IsWindows()) return;
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (File.Open(path, new FileStreamOptions
        {
            Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = owner, Share = FileShare.ReadWrite,
        }))
            File.SetUnixFileMode(path, owner);
    }

    /// <exception cref="IOException">The disk is full.</exception>
    /// <exception cref="UnauthorizedAccessException">Nobody may write there.</exception>
    private void Execute(string sql, params object[] values)
    {
        try
        {
            Command(sql, values).ExecuteNonQuery();
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == Full)
        {
            throw new IOException("There is no room for the world.", exception);
        }
        catch (SqliteException exception) when (exception.SqliteErrorCode == ReadOnly)
        {
            throw new UnauthorizedAccessException("The world can't be written to.", exception);
        }
    }

    /// <summary>Commands are kept, so that SQLite parses each only once.</summary>
    private SqliteCommand Command(string sql, params object[] values)
    {
        if (!commands.TryGetValue(sql, out var command))
        {
            commands[sql] = command = connection.CreateCommand();
            command.CommandText = sql;
            for (var i = 1; i <= values.Length; i++) command.Parameters.Add(new SqliteParameter($"${i}", SqliteType.Text));
        }
        for (var i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }
}

using System.Data.Common;
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using Quendrix.Model.Strings;
using Quendrix.Server.Account;
using Quendrix.Server.Actions;
using Quendrix.Server.Events;

namespace Quendrix.Server.Data;

/// <summary>One job on the store. Records that it got or added are stored as they are at its end: no "save" to forget.</summary>
public sealed class Work : IDisposable
{
    /// <summary>Of work that is done in steps. To store what it has changed takes a few times longer.</summary>
    private static readonly TimeSpan Step = TimeSpan.FromMilliseconds(2);

    private readonly long begun = Stopwatch.GetTimestamp();
    private readonly Database database;
    private readonly Dictionary<(Type, Guid), Document> documents;
    private readonly IReadOnlySet<string> failed;
    private readonly HashSet<(Type Type, Guid Id)> touched = [];
    private readonly List<Happening> told = [];
    private readonly Queue<Happening> untold = [];
    private bool writing;
    private bool done;

    internal Work(Database database, Dictionary<(Type, Guid), Document> documents, GameServerOptions options, IReadOnlySet<string> failed)
    {
        this.database = database;
        this.documents = documents;
        this.failed = failed;
        Options = options;
        Now = GetOrAdd<Calendar>(Guid.Empty).Follow(options.Clock.GetUtcNow().UtcDateTime);
    }

    /// <summary>Stands still while the job runs.</summary>
    public DateTime Now { get; }

    public GameServerOptions Options { get; }

    /// <summary>Others wait: work of many days breaks the job off with a <see cref="Backlog"/>.</summary>
    internal bool MustTakeTurns { get; set; }

    /// <summary>Others have waited long enough: a step ends here, and the next one goes on.</summary>
    internal bool HasHadItsTurn => Stopwatch.GetElapsedTime(begun) >= Step;

    /// <summary>What has happened in this job so far.</summary>
    public IReadOnlyList<Happening> Told => told;

    /// <summary>Other chance at each call, but the same again in a world with the same seed and the same past.</summary>
    public Random NewRandom() => GetOrAdd<Dice>(Guid.Empty).Throw(Options.Seed);

    /// <summary>
    /// Says what has happened, to everybody who <see cref="IHearsOf{T}"/> it. What comes of it is told when all have heard of it.
    /// </summary>
    public void Tell(Happening happened)
    {
        told.Add(happened);
        untold.Enqueue(happened);
        if (untold.Count > 1) return;
        for (; untold.TryPeek(out var next); untold.Dequeue()) Listeners.Tell(this, next);
    }

    /// <summary>Who runs a club; null when the computer does.</summary>
    public ManagerAccount? ManagerOf(Guid club) =>
        FindName(NameKind.Manager, club.ToString()) is { } manager ? Get<ManagerAccount>(manager) : null;

    /// <summary>
    /// Does what others shouldn't have to suffer from, whatever breaks in it. If it fails, the whole job is undone and done anew without it.
    /// </summary>
    /// <param name="part">Names it. What else has this name in the same job is left out too.</param>
    /// <param name="instead">Must see to it that nobody waits for it any more.</param>
    internal void Attempt(string part, Action act, Action? instead = null)
    {
        if (failed.Contains(part))
        {
            instead?.Invoke();
            return;
        }
        try
        {
            act();
        }
        catch (Exception failure) when (!IsPassing(failure))
        {
            throw new PartFailed(part, failure);
        }
    }

    /// <summary>The same for something that has a result.</summary>
    /// <param name="otherwise">What they get if it fails.</param>
    internal T Attempt<T>(string part, Func<T> act, T otherwise)
    {
        Attempt(part, () => { otherwise = act(); });
        return otherwise;
    }

    public T Get<T>(Guid id) where T : class
    {
        var record = Look<T>(id);
        touched.Add((typeof(T), id));
        return record;
    }

    /// <summary>A record to read only: it isn't compared with the database, so that a change to it could be lost.</summary>
    public T Look<T>(Guid id) where T : class =>
        Load<T>(id) ?? throw new KeyNotFoundException($"There is no {typeof(T).Name} {id}.");

    public bool TryGet<T>(Guid id, [MaybeNullWhen(false)] out T record) where T : class
    {
        record = Load<T>(id);
        if (record != null) touched.Add((typeof(T), id));
        return record != null;
    }

    /// <summary>A record to read only, if there is one.</summary>
    public bool TryLook<T>(Guid id, [MaybeNullWhen(false)] out T record) where T : class => (record = Load<T>(id)) != null;

    /// <summary>A record to read only, or a new one that isn't stored.</summary>
    public T LookOrNew<T>(Guid id) where T : class, new() => Load<T>(id) ?? new T();

    public T GetOrAdd<T>(Guid id) where T : class, new()
    {
        if (!TryGet<T>(id, out var record)) Add(id, record = new T());
        return record;
    }

    /// <summary>Every record of a kind, to read only. Get the one to change.</summary>
    public IEnumerable<T> All<T>() where T : class
    {
        var added = touched.Where(key => key.Type == typeof(T)).Select(key => key.Id);
        return database.ReadIds(Kinds.Of(typeof(T))).Union(added).Select(Look<T>);
    }

    /// <summary>Every record of a kind, read at one go: for small ones that there are thousands of.</summary>
    public List<T> AllAtOnce<T>() where T : class
    {
        var kind = Kinds.Of(typeof(T));
        if (database.ReadIds(kind).Any(id => !documents.ContainsKey((typeof(T), id))))
            foreach (var (id, text) in database.ReadAll(kind)) documents.TryAdd((typeof(T), id), Document.Read<T>(text));
        return [.. All<T>()];
    }

    public void Add<T>(Guid id, T record) where T : class
    {
        documents.Add((typeof(T), id), new Document(record, stored: null));
        touched.Add((typeof(T), id));
    }

    public void Remove<T>(Guid id) where T : class
    {
        StartWriting();
        database.Delete(Kinds.Of(typeof(T)), id);
        documents.Remove((typeof(T), id));
        touched.Remove((typeof(T), id));
    }

    /// <summary>Who has this name, or one that looks the same.</summary>
    public Guid? FindName(NameKind kind, string name) => database.FindName(kind.ToString(), Plain(kind, name));

    /// <summary>Clubs by a part of their names, however it is written.</summary>
    /// <param name="except">Those that nobody looks for.</param>
    public List<Guid> FindClubs(string part, int count, IEnumerable<Guid> except)
    {
        var others = except.ToHashSet();
        var look = Plain(NameKind.Club, part);
        return look.Length == 0 ? [] :
        [
            .. database.FindNames(nameof(NameKind.Club), look, count + others.Count).Where(club => !others.Contains(club)).Take(count),
        ];
    }

    /// <summary>Gives the name to somebody, also when another had it.</summary>
    public void SetName(NameKind kind, string name, Guid id)
    {
        StartWriting();
        database.WriteName(kind.ToString(), Plain(kind, name), id);
    }

    /// <summary>Does nothing when the name has gone to somebody else.</summary>
    public void FreeName(NameKind kind, string name, Guid owner)
    {
        StartWriting();
        database.DeleteName(kind.ToString(), Plain(kind, name), owner);
    }

    /// <summary>The same will work later: other work comes first, or the machine has no room.</summary>
    internal static bool IsPassing(Exception failure) =>
        failure is PartFailed or Backlog or IOException or UnauthorizedAccessException or DbException or OutOfMemoryException;

    public void Dispose()
    {
        if (done) return;
        foreach (var key in touched) documents.Remove(key);
        if (writing) database.Rollback();
    }

    internal void Commit()
    {
        foreach (var key in touched)
        {
            if (documents[key].TakeChange() is not { } text) continue;
            StartWriting();
            database.Write(Kinds.Of(key.Type), key.Id, text);
        }
        if (writing) database.Commit();
        done = true;
    }

    /// <summary>Only clubs and alliances have names that people read and could take for each other. The others are hashes and ids.</summary>
    private static string Plain(NameKind kind, string name) =>
        kind is NameKind.Club or NameKind.Alliance ? NameLook.Of(name) : name.ToUpperInvariant();

    private T? Load<T>(Guid id) where T : class
    {
        if (documents.TryGetValue((typeof(T), id), out var document)) return (T)document.Value;
        if (database.Read(Kinds.Of(typeof(T)), id) is not { } text) return Make<T>(id);
        documents[(typeof(T), id)] = document = Document.Read<T>(text);
        return (T)document.Value;
    }

    /// <summary>Some records are only made once somebody asks for them.</summary>
    private T? Make<T>(Guid id) where T : class
    {
        if (Implementations<IMakes<T>>.All.SingleOrDefault()?.Make(this, id) is not { } made) return null;
        Add(id, made);
        return made;
    }

    private void StartWriting()
    {
        if (writing) return;
        database.Begin();
        writing = true;
    }
}

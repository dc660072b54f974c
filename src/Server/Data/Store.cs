using System.Globalization;
using Quendrix.Server.Account;
using Quendrix.Server.Events;

namespace Quendrix.Server.Data;

/// <summary>All that the server knows. To read or change it, hand in a job: one runs at a time, wholly or not at all.</summary>
public sealed class Store : IDisposable
{
    private readonly GameServerOptions options;
    private readonly WorldFile file;
    private readonly Database database;
    private readonly Dictionary<(Type, Guid), Document> documents = [];
    private readonly Turnstile gate = new();
    private readonly HashSet<string> reported = [];
    private bool isProven;

    public Store(GameServerOptions options)
    {
        Kinds.Check();
        this.options = options;
        file = new WorldFile(options.Folder);
        database = file.Open(options.Log);
        if (database.HasManagers && !Secrets.HasKey(options.Folder))
            options.Log("The file recovery.key is gone or damaged. All managers get new recovery words, and those that they have noted open nothing.");
    }

    /// <summary>Raised after a job, for those who keep something beside the records. Others may be at work again by then.</summary>
    public event Action<Happening>? Happened;

    /// <summary>From when the world is, if the last one was damaged or gone.</summary>
    public DateTime? Restored => file.Restored;

    /// <summary>What the job changed is on the disk when this returns. When the job throws, nothing has changed.</summary>
    public T Run<T>(Func<Work, T> job)
    {
        var (result, told) = gate.Pass(() => InAnyCountry(() => RunWithoutFailures(job)));
        if (!isProven && told.Any(static happened => happened is ManagerLoggedIn)) gate.Pass(Prove);
        foreach (var happened in told) Happened?.Invoke(happened);
        return result;
    }

    /// <summary>Runs a job behind which others wait: what many days have left to do is done in several jobs before.</summary>
    public T RunInSteps<T>(Func<Work, T> job) => RunInSteps(job, depth: 0);

    /// <summary>Begins anew as long as there are parts to leave out. Each is reported once, though it may fail for everybody who looks.</summary>
    private (T Result, IReadOnlyList<Happening> Told) RunWithoutFailures<T>(Func<Work, T> job)
    {
        var failed = new HashSet<string>();
        while (true)
        {
            try
            {
                using var work = new Work(database, documents, options, failed);
                var result = job(work);
                work.Commit();
                return (result, work.Told);
            }
            catch (PartFailed failure)
            {
                failed.Add(failure.Part);
                if (reported.Add(failure.Part)) options.Log($"{failure.Part} failed and is left out: {failure.InnerException}");
            }
        }
    }

    /// <summary>
    /// Chance is drawn from dates as texts, and a machine may count its years in another way or write numbers differently.
    /// </summary>
    private static T InAnyCountry<T>(Func<T> run)
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            return run();
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }

    /// <summary>Somebody plays in this world. Until then nobody knows whether it is better than its copy.</summary>
    private bool Prove()
    {
        if (!isProven) file.KeepSpare(database, options.Log);
        return isProven = true;
    }

    /// <summary>
    /// A step may have steps of its own, as a day of the season with a weekend of the alliances. What fails as a step is done within the job:
    /// there it costs only the part that it belongs to.
    /// </summary>
    private T RunInSteps<T>(Func<Work, T> job, int depth)
    {
        var takesTurns = depth <= 1;
        while (true)
        {
            try
            {
                return Run(work =>
                {
                    work.MustTakeTurns = takesTurns;
                    return job(work);
                });
            }
            catch (Backlog backlog)
            {
                takesTurns = TryStep(backlog.Next, depth + 1);
            }
        }
    }

    private bool TryStep(Action<Work> step, int depth)
    {
        try
        {
            return RunInSteps(work =>
            {
                step(work);
                return true;
            }, depth);
        }
        catch (Exception failure) when (!Work.IsPassing(failure))
        {
            return false;
        }
    }

    public void Run(Action<Work> job) => Run(work =>
    {
        job(work);
        return true;
    });

    /// <summary>Records that somebody changed though he had asked only to look: the change would be gone at the next start.</summary>
    public List<string> FindLostChanges() => gate.Pass<List<string>>(() =>
        [.. documents.Where(entry => entry.Value.IsChanged).Select(entry => $"{entry.Key.Item1.Name} {entry.Key.Item2}")]);

    public void Dispose() => gate.Pass(() =>
    {
        if (isProven) file.KeepSpare(database, options.Log);
        database.Dispose();
        return true;
    });
}

using System.Globalization;
using System.Text.Json;

namespace Quendrix.Engine.Platform;

/// <summary>Small settings by key that outlive the program. They are written soon after a change and when disposed.</summary>
public sealed class Preferences : IDisposable
{
    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan DelayAfterFailure = TimeSpan.FromMinutes(1);

    private readonly Dictionary<string, string> values = [];

    /// <summary>What was set or deleted since the last time that they were written.</summary>
    private readonly HashSet<string> changes = [];
    private readonly FolderClaim? claim;
    private readonly Lock saving = new();
    private readonly ITimer timer;

    /// <summary>Nobody else writes them, and what others have written before is known.</summary>
    private bool isOwn;
    private bool isDue;

    public Preferences(string file, TimeProvider? time = null) : this(file, claim: null, time)
    {
    }

    /// <param name="claim">Says whether they may be written there; they always may without.</param>
    internal Preferences(string file, FolderClaim? claim, TimeProvider? time = null)
    {
        FilePath = file;
        this.claim = claim;
        isOwn = claim is null || claim.TryTake();
        timer = (time ?? TimeProvider.System).CreateTimer(_ => Save(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        Load();
    }

    public string FilePath { get; }

    public bool Has(string key)
    {
        lock (values) return values.ContainsKey(key);
    }

    public string GetText(string key, string fallback = "")
    {
        lock (values) return values.GetValueOrDefault(key, fallback);
    }

    public int GetNumber(string key, int fallback = 0) =>
        int.TryParse(GetText(key), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public void Set(string key, string value)
    {
        lock (values)
        {
            if (values.TryGetValue(key, out var old) && old == value) return;
            values[key] = value;
            SaveSoon(key);
        }
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key)
    {
        lock (values)
            if (values.Remove(key)) SaveSoon(key);
    }

    /// <summary>Another game may have had the folder until now: what it has written counts, but for what was changed here.</summary>
    public void Refresh()
    {
        lock (values)
            if (!isOwn) TryLoad();
    }

    /// <summary>Writes now what changed since the last time.</summary>
    public void Save()
    {
        lock (saving)
        {
            if (!MayWrite())
            {
                lock (values) SaveAfter(DelayAfterFailure);
                return;
            }
            string[] written;
            byte[] content;
            lock (values)
            {
                isDue = false;
                if (changes.Count == 0) return;
                (written, content) = ([.. changes], JsonSerializer.SerializeToUtf8Bytes(values));
                changes.Clear();
            }
            try
            {
                SafeFile.Write(FilePath, content);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Error($"The preferences can't be saved: {exception.Message}");
                lock (values)
                {
                    changes.UnionWith(written);
                    SaveAfter(DelayAfterFailure);
                }
            }
        }
    }

    public void Dispose()
    {
        timer.Dispose();
        Save();
    }

    private bool MayWrite()
    {
        lock (values) return isOwn = isOwn || claim!.TryTake() && TryLoad();
    }

    private void SaveSoon(string key)
    {
        changes.Add(key);
        if (!isDue) SaveAfter(Delay);
    }

    private void SaveAfter(TimeSpan delay)
    {
        isDue = true;
        timer.Change(delay, Timeout.InfiniteTimeSpan);
    }

    /// <returns>False when the file can't be read now. All stays as it is known.</returns>
    private bool TryLoad()
    {
        try
        {
            Load();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences can't be read: {exception.Message}");
            return false;
        }
    }

    /// <summary>What has changed here stays.</summary>
    private void Load()
    {
        var stored = Read();
        foreach (var key in values.Keys.Except(changes).ToList()) values.Remove(key);
        foreach (var (key, value) in stored)
            if (value is not null && !changes.Contains(key)) values[key] = value;
    }

    private Dictionary<string, string?> Read()
    {
        if (!File.Exists(FilePath)) return [];
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllBytes(FilePath))
                ?? throw new JsonException("There are no settings in it.");
        }
        catch (JsonException exception)
        {
            var place = claim?.TryTake() == false ? FilePath : SafeFile.SetAside(FilePath);
            Log.Warning($"The preferences are damaged and start anew. The old ones are in {place}. {exception.Message}");
            return [];
        }
    }
}

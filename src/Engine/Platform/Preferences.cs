using System.Globalization;
using System.Text.Json;

namespace Quendrix.Engine.Platform;

/// <summary>Small settings by key that outlive the program. They are written soon after a change and when disposed.</summary>
public sealed class Preferences : IDisposable
{
    private static readonly TimeSpan Delay = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan DelayAfterFailure = TimeSpan.FromMinutes(1);

    private readonly Dictionary<string, string> values = [];
    private readonly Lock saving = new();
    private readonly ITimer timer;
    private bool changed;

    public Preferences(string file, TimeProvider? time = null)
    {
        FilePath = file;
        timer = (time ?? TimeProvider.System).CreateTimer(_ => Save(), null, Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);
        if (File.Exists(file)) Load();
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
            SaveAfter(Delay);
        }
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Delete(string key)
    {
        lock (values)
            if (values.Remove(key)) SaveAfter(Delay);
    }

    /// <summary>Writes now what changed since the last time.</summary>
    public void Save()
    {
        lock (saving)
        {
            if (TakeChanges() is not { } content) return;
            try
            {
                SafeFile.Write(FilePath, content);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Error($"The preferences can't be saved: {exception.Message}");
                lock (values) SaveAfter(DelayAfterFailure);
            }
        }
    }

    public void Dispose()
    {
        timer.Dispose();
        Save();
    }

    private void SaveAfter(TimeSpan delay)
    {
        if (!changed) timer.Change(delay, Timeout.InfiniteTimeSpan);
        changed = true;
    }

    private byte[]? TakeChanges()
    {
        lock (values)
        {
            if (!changed) return null;
            changed = false;
            return JsonSerializer.SerializeToUtf8Bytes(values);
        }
    }

    private void Load()
    {
        try
        {
            var stored = JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllBytes(FilePath));
            foreach (var (key, value) in stored ?? throw new JsonException("There are no settings in it."))
                if (value is not null) values[key] = value;
        }
        catch (JsonException exception)
        {
            Log.Warning($"The preferences are damaged and start anew. The old ones are in {SafeFile.SetAside(FilePath)}. {exception.Message}");
        }
    }
}

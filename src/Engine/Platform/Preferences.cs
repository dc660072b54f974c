namespace Quendrix.Engine.Platform;

/// <summary>Small settings by key that outlive the program.</summary>
public sealed class Preferences(string file)
{
    private readonly Dictionary<string, string> values = [];

    public string FilePath { get; } = file;

    public bool Has(string key) => values.ContainsKey(key);

    public string GetText(string key, string fallback = "") => values.GetValueOrDefault(key, fallback);

    public int GetNumber(string key, int fallback = 0) =>
        int.TryParse(values.GetValueOrDefault(key), out var number) ? number : fallback;

    public void Set(string key, string value) => values[key] = value;

    public void Set(string key, int value) => Set(key, value.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public void Delete(string key) => values.Remove(key);
}

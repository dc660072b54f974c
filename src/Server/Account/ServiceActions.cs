using Newtonsoft.Json;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>What the game asks before anybody has logged in: newer texts and words. And where it reports its errors.</summary>
public sealed class ServiceActions : Feature
{
    private const int LongestReport = 4000;

    /// <summary>The server's own texts for a language, if it has any, lie as "EN.json" in its folder "Texts".</summary>
    [BeforeLogin]
    public object IsLangUpdate(string langID, string version) =>
        ReadNewer<Texts>(langID, version) is { } texts
            ? new { IsUpdate = true, LangID = langID, texts.Version, Data = texts.Localization }
            : new { IsUpdate = false, LangID = langID, Version = version };

    /// <summary>Words that names and chat can't have; "ProhibitedWords.json" in the same folder.</summary>
    [BeforeLogin]
    public object IsProhibitedWordUpdate(string? version) =>
        ReadNewer<ProhibitedWords>("ProhibitedWords", version) is { } words
            ? new { IsUpdate = true, words.Version, words.Words }
            : new { IsUpdate = false, Version = version, Words = Array.Empty<string>() };

    [BeforeLogin]
    public object LogClientError(string version, string errorMessage, string stackTrace)
    {
        var report = $"A game of version {version} reports: {errorMessage}\n{stackTrace}";
        Work.Options.Log(report[..Math.Min(report.Length, LongestReport)]);
        return new { };
    }

    /// <summary>Null when the game has the same version. The name is outside input: it only picks among the files.</summary>
    private T? ReadNewer<T>(string name, string? version) where T : class, IVersioned
    {
        var folder = Path.Combine(Work.Options.Folder, "Texts");
        if (!Directory.Exists(folder)) return null;
        var file = Directory.GetFiles(folder, "*.json").FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == name);
        if (file == null) return null;
        var found = JsonConvert.DeserializeObject<T>(File.ReadAllText(file))!;
        return found.Version == version ? null : found;
    }

    private interface IVersioned
    {
        string Version { get; }
    }

    private sealed record Texts(string Version, Dictionary<string, string> Localization) : IVersioned;

    private sealed record ProhibitedWords(string Version, List<string> Words) : IVersioned;
}

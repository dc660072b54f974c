using Newtonsoft.Json;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>What the game asks before anybody has logged in: newer texts and words. And where it reports its errors.</summary>
public sealed class ServiceActions : Feature
{
    private const int LongestReport = 2000;

    /// <summary>The server's own texts for a language, if it has any, lie as "EN.json" in its folder "Texts".</summary>
    [BeforeLogin]
    public TextsReply IsLangUpdate(string langID, string version) =>
        ReadNewer<Texts>(langID, version) is { } texts
            ? new TextsReply(IsUpdate: true, langID, texts.Version, texts.Localization)
            : new TextsReply(IsUpdate: false, langID, version, Data: null);

    /// <summary>Words that names and chat can't have; "ProhibitedWords.json" in the same folder.</summary>
    [BeforeLogin]
    public ProhibitedWordsReply IsProhibitedWordUpdate(string? version) =>
        ReadNewer<ProhibitedWords>("ProhibitedWords", version) is { } words
            ? new ProhibitedWordsReply(IsUpdate: true, words.Version, words.Words)
            : new ProhibitedWordsReply(IsUpdate: false, version, []);

    /// <summary>On one line, so that nobody writes lines of his own into the log.</summary>
    public ServerReply LogClientError(string version, string errorMessage, string stackTrace)
    {
        var report = $"A game of version {version} reports: {errorMessage} {stackTrace}";
        Work.Options.Log(string.Join(' ', report[..Math.Min(report.Length, LongestReport)].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries)));
        return new ServerReply();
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

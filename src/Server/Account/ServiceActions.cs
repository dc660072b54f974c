using Quendrix.Model.Wire;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>What the game asks before anybody has logged in: newer texts and words. And where it reports its errors.</summary>
public sealed class ServiceActions : Feature
{
    private const int LongestReport = 2000;

    /// <summary>Of the texts that come with a game.</summary>
    private const string VersionOfGame = "1";

    /// <summary>The server may have its own texts for a language, as "EN.json". Once it has none any more, games go back to theirs.</summary>
    [BeforeLogin]
    public TextsReply IsLangUpdate(string langID, string version)
    {
        var texts = PublishedTexts.Read<Texts>(Work.Options, langID) ?? new Texts(VersionOfGame, []);
        return texts.Version != version
            ? new TextsReply(IsUpdate: true, langID, texts.Version, texts.Localization)
            : new TextsReply(IsUpdate: false, langID, version, Data: null);
    }

    /// <summary>Words that names can't have.</summary>
    [BeforeLogin]
    public ProhibitedWordsReply IsProhibitedWordUpdate(string? version)
    {
        var words = PublishedTexts.ReadProhibitedWords(Work.Options);
        return words.Version != version
            ? new ProhibitedWordsReply(IsUpdate: true, words.Version, [.. words.Words])
            : new ProhibitedWordsReply(IsUpdate: false, version, []);
    }

    /// <summary>On one line, so that nobody writes lines of his own into the log.</summary>
    public ServerReply LogClientError(string version, string errorMessage, string stackTrace)
    {
        var report = $"A game of version {version} reports: {errorMessage} {stackTrace}";
        var line = string.Join(' ', report[..Math.Min(report.Length, LongestReport)].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
        if (Reports.Take(line, Work.Now) is { } news) Work.Options.Log(news);
        return new ServerReply();
    }

    private sealed record Texts(string Version, Dictionary<string, string> Localization);
}

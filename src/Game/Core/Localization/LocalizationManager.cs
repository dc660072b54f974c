using System.Globalization;
using Quendrix.Engine;
using Quendrix.Game.Net;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core.Localization;

/// <summary>The game's texts by key, in the player's language.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    private const string English = "EN";
    private const string PreferenceKey = "lang";

    private readonly OrderedDictionary<string, Language> languages;
    private LocalizationData currentLangData = new();

    public LocalizationManager()
    {
        var found = LanguageFiles.FindLanguages();
        IsDamaged = found is null;
        languages = found ?? new() { [English] = new Language("English", "en-GB", "English", "gb", HasOrdinals: true) };
    }

    /// <summary>Raised when all texts have changed, for what stands on the screen.</summary>
    public event Action? OnLanguageChange;

    /// <summary>All languages by their ids.</summary>
    public static OrderedDictionary<string, Language> LanguageList => Instance.languages;

    /// <summary>The game's own language files can't all be read. Then it speaks English, to say so.</summary>
    public bool IsDamaged { get; }

    public string CurrentLangID => currentLangData.LangID;

    public Language CurrentLanguage => languages[CurrentLangID];

    /// <summary>Marks every text that comes from a language file with "@".</summary>
    public bool IsDebugging
    {
        get;
        set
        {
            field = value;
            OnLanguageChange?.Invoke();
        }
    }

    public bool HasText(string key) => currentLangData.Localization.ContainsKey(key);

    /// <summary>A missing text shows its key in angle brackets.</summary>
    /// <param name="values">Take the places of {0}, {1} and so on.</param>
    public string GetText(string key, params object[] values)
    {
        if (!currentLangData.Localization.TryGetValue(key, out var text))
        {
            Log.Warning($"localization key [{key}] not found on langID '{CurrentLangID}'");
            return $"<{key}>";
        }
        if (values.Length > 0) text = Fill(text, values);
        return IsDebugging ? "@" + text : text;
    }

    /// <summary>The choice lasts until the next one, also after a restart.</summary>
    public void SetLanguage(string langID)
    {
        currentLangData = LanguageFiles.Load(langID);
        if (!IsDamaged) Stage!.Services.Preferences.Set(PreferenceKey, langID);
        OnLanguageChange?.Invoke();
    }

    /// <summary>Fetches newer texts of all languages from the server, as far as it has any.</summary>
    /// <param name="progress">Told after each language.</param>
    /// <param name="callBack">Runs once when all are answered, however it went.</param>
    public void CheckUpdateFromServer(Action progress, Action callBack)
    {
        var waiting = languages.Count;
        foreach (var langID in languages.Keys)
            UpdateLanguage(langID).Always(() =>
            {
                progress();
                if (--waiting == 0) callBack();
            });
    }

    /// <summary>Until the player has chosen one, the game speaks the language of his system, where it can.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        var chosen = Stage!.Services.Preferences.GetText(PreferenceKey);
        SetLanguage(languages.ContainsKey(chosen) ? chosen : FindSystemLanguage() ?? English);
    }

    private string? FindSystemLanguage() =>
        languages.FirstOrDefault(language => language.Value.SystemLanguage == Stage!.Services.Desktop.SystemLanguage).Key;

    private ServerCall<TextsReply> UpdateLanguage(string langID)
    {
        var version = langID == CurrentLangID ? currentLangData.Version : LanguageFiles.Load(langID).Version;
        return NetworkController.Instance.IsLangUpdate(langID, version).Quietly().Then(reply =>
        {
            // The file is named after the language that was asked for, whatever the reply says.
            if (!reply.IsUpdate || reply.Data is not { } texts || reply.LangID != langID) return;
            LanguageFiles.SaveNewer(new LocalizationData { LangID = langID, Localization = texts, Version = reply.Version ?? version });
            if (langID == CurrentLangID) currentLangData = LanguageFiles.Load(langID);
        });
    }

    private static string Fill(string text, object[] values)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.Error($"This text has wrong placeholders: {text}");
            return text;
        }
    }
}

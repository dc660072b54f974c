using System.Text;
using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Core.Localization;

/// <summary>Texts that came with the game, and newer ones from the server, which are kept with the saves and stand over them.</summary>
internal static class LanguageFiles
{
    private static StageServices Services => Stage.Current.Services;

    /// <returns>Null when their list or the texts of one can't be read.</returns>
    public static OrderedDictionary<string, Language>? FindLanguages()
    {
        var languages = Read<OrderedDictionary<string, Language>>(Services.Assets.PathOf("data/languages.json"));
        return languages?.Keys.All(static langID => ReadOwn(langID) is not null) == true ? languages : null;
    }

    public static LocalizationData Load(string langID)
    {
        var texts = ReadOwn(langID) ?? new LocalizationData { LangID = langID };
        if (ReadNewer(langID) is not { } newer) return texts;
        foreach (var (key, text) in newer.Localization)
            if (text is not null) texts.Localization[key] = text;
        texts.Version = newer.Version;
        return texts;
    }

    public static void SaveNewer(LocalizationData texts) =>
        SafeFile.Write(NewerPath(texts.LangID), [.. Encoding.UTF8.Preamble, .. Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(texts))]);

    private static LocalizationData? ReadOwn(string langID) => Read<LocalizationData>(Services.Assets.PathOf($"languages/{langID}.json"));

    private static string NewerPath(string langID) => Path.Combine(Services.DataFolder, $"localization_{langID}.json");

    /// <summary>A damaged file is put out of the way: the game goes on with its own texts and fetches the newer ones again.</summary>
    private static LocalizationData? ReadNewer(string langID)
    {
        var path = NewerPath(langID);
        if (!File.Exists(path)) return null;
        var texts = Read<LocalizationData>(path);
        if (texts is null) SafeFile.SetAside(path);
        return texts;
    }

    private static T? Read<T>(string path) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(path)) ?? throw new JsonException("It is empty.");
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be read: {exception.Message}");
            return null;
        }
    }
}

using Newtonsoft.Json;
using Quendrix.Model.Strings;

namespace Quendrix.Server.Account;

/// <summary>Texts that this server has of its own. They lie as JSON files in its folder "Texts".</summary>
internal static class PublishedTexts
{
    /// <summary>Those of "ProhibitedWords.json"; without it those that come with the game.</summary>
    public static ProhibitedWords ReadProhibitedWords(GameServerOptions options) =>
        Read<ProhibitedWords>(options, nameof(ProhibitedWords)) ?? ProhibitedWords.BuiltIn;

    /// <summary>Null when there is no such file. The name may be outside input: it only picks among the files.</summary>
    public static T? Read<T>(GameServerOptions options, string name) where T : class
    {
        var folder = Path.Combine(options.Folder, "Texts");
        if (!Directory.Exists(folder)) return null;
        var file = Directory.GetFiles(folder, "*.json").FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == name);
        return file == null ? null : JsonConvert.DeserializeObject<T>(File.ReadAllText(file));
    }
}

using Quendrix.Game.Core;

namespace Quendrix.Game.Startup;

/// <summary>The game's texts by key, in the player's language.</summary>
public sealed class LocalizationManager : Singleton<LocalizationManager>
{
    private readonly Dictionary<string, string> texts = [];

    public bool HasText(string key) => texts.ContainsKey(key);

    /// <summary>A missing text shows its key in angle brackets.</summary>
    public string GetText(string key, params object[] values) =>
        texts.TryGetValue(key, out var text) ? string.Format(text, values) : $"<{key}>";
}

using Newtonsoft.Json;

namespace Quendrix.Game.Core.Localization;

/// <summary>One language file.</summary>
[JsonObject(ItemRequired = Required.DisallowNull)]
public sealed class LocalizationData
{
    public string LangID { get; set; } = "";

    public Dictionary<string, string> Localization { get; set; } = [];

    /// <summary>As the server counts them.</summary>
    public string Version { get; set; } = "1";
}

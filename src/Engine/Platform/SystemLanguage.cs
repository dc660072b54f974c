using System.Globalization;

namespace Quendrix.Engine.Platform;

/// <summary>The English names of languages, related ones under the one name that the game knows.</summary>
internal static class SystemLanguage
{
    private static readonly Dictionary<string, string> Names = new()
    {
        ["nb"] = "Norwegian",
        ["nn"] = "Norwegian",
        ["no"] = "Norwegian",
        ["bs"] = "SerboCroatian",
        ["hr"] = "SerboCroatian",
        ["sh"] = "SerboCroatian",
        ["sr"] = "SerboCroatian",
    };

    public static string NameOf(string language, string country)
    {
        if (language == "zh") return country is "TW" or "HK" or "MO" ? "ChineseTraditional" : "ChineseSimplified";
        return Names.TryGetValue(language, out var name) ? name : EnglishName(language);
    }

    private static string EnglishName(string language)
    {
        try
        {
            return CultureInfo.GetCultureInfo(language).EnglishName;
        }
        catch (CultureNotFoundException)
        {
            return "Unknown";
        }
    }
}

using System.Globalization;
using Quendrix.Model.Nations;

namespace Quendrix.Game.Core.Localization;

/// <summary>Countries as the player's language calls them.</summary>
public static class NationNames
{
    private static Language Language => LocalizationManager.Instance.CurrentLanguage;

    /// <param name="code">Of two or three letters.</param>
    public static string Find(string? code) => NationUtil.Find(code) is { } nation ? NameOf(nation) : NationUtil.FindNation(code);

    public static string NameOf(Nation nation)
    {
        if (Language.Nations?.GetValueOrDefault(nation.ThreeLetterCode) is { } name) return name;
        var language = Language.Culture.Split('-')[0];
        return language == "en" || nation.TwoLetterCode.Contains('-') ? nation.Name : new RegionInfo($"{language}-{nation.TwoLetterCode}").NativeName;
    }
}

using System.Diagnostics;
using Quendrix.Model.Strings;

namespace Quendrix.Model.Nations;

/// <summary>The countries that managers, clubs and players come from, and what registration proposes for a language.</summary>
public static class NationUtil
{
    private const int LongestShownName = 22;

    /// <summary>The nation for which the Caribbean plays together.</summary>
    private const string Caribbean = "BRB";

    private static readonly HashSet<string> caribbeanCodes =
    [
        "AIA", "ATG", "BHS", "BR1", "BMU", "CYM", "CUB", "DMA", "DOM", "GRD", "HTI", "JAM", "MSR", "PRI", "KNA", "LCA", "TIO",
        "TTO", "GUY", "VCT",
    ];

    private static readonly HashSet<string> testNations = ["AFG", "AUS", Caribbean, "BGD", "GBR", "IND", "IRL", "LKA", "NZL", "PAK", "ZAF", "ZWE"];

    /// <summary>In the order in which lists show them.</summary>
    public static IReadOnlyList<Nation> Nations { get; } =
        [.. ReadTable("NationList").Select(cells => new Nation(cells[0], cells[1], cells[2]))];

    public static IReadOnlyList<string> CountryList { get; } = [.. Nations.Select(nation => nation.Name)];

    /// <summary>The first entry that fits counts, by language as well as by country.</summary>
    public static IReadOnlyList<UserGuestData> DefaultGuestData { get; } =
    [
        .. ReadTable("GuestDefaults").Select(cells =>
            new UserGuestData { Language = cells[0], Nation = cells[1], Country = cells[2], City = cells[3] }),
    ];

    /// <param name="systemLanguage">Its English name, as in "Thai".</param>
    public static UserGuestData GetCurrentCountry(string systemLanguage)
    {
        if (DefaultGuestData.FirstOrDefault(guest => guest.Language == systemLanguage) is { } found) return found;
        var fallback = DefaultGuestData[0];
        Trace.TraceInformation(
            $"NationUtils: unable to find country for language: {systemLanguage}. Default country will be use: {fallback.Country}");
        return fallback;
    }

    public static UserGuestData? GetCountryData(string country) =>
        DefaultGuestData.FirstOrDefault(guest => guest.Country == country);

    /// <summary>Empty for a name that isn't listed.</summary>
    public static string FindISOCode(string country, bool useTwoDigit = false)
    {
        var nation = Nations.FirstOrDefault(nation => nation.Name == country);
        return (useTwoDigit ? nation?.TwoLetterCode : nation?.ThreeLetterCode) ?? "";
    }

    /// <summary>The name for a code of two or three letters; "Unknown" for any other.</summary>
    public static string FindNation(string? ISOCode)
    {
        if (Find(ISOCode) is { } nation) return nation.Name;
        Trace.TraceWarning($"NationUtil: country name for ISO code {ISOCode} not found.");
        return "Unknown";
    }

    public static Nation? Find(string? ISOCode) =>
        Nations.FirstOrDefault(nation => ISOCode == (ISOCode?.Length == 2 ? nation.TwoLetterCode : nation.ThreeLetterCode));

    /// <summary>The code under which a country plays: the Caribbean ones have a common team.</summary>
    public static string FindTeam(string ISOCode) => caribbeanCodes.Contains(ISOCode) ? Caribbean : ISOCode;

    /// <summary>One of the dozen whose teams play the longest matches: most managers come from there.</summary>
    public static bool PlaysTests(Nation nation) => testNations.Contains(nation.ThreeLetterCode);

    public static string FormatName(string country) => StringUtilHelper.TrimStringIfTooLong(country, LongestShownName);

    private static IEnumerable<string[]> ReadTable(string name)
    {
        using var reader = new StreamReader(typeof(NationUtil).Assembly.GetManifestResourceStream(name)!);
        while (reader.ReadLine() is { } line) yield return line.Split(',');
    }
}

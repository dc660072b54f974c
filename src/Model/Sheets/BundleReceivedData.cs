using System.Diagnostics;
using static Quendrix.Model.Sheets.GoogleSheetHelper;

namespace Quendrix.Model.Sheets;

/// <summary>
/// Two published sheets in one: which bundles belong to a version of the game, and where each can be had. Rows that say too
/// little are left out.
/// </summary>
public sealed class BundleReceivedData
{
    private readonly Dictionary<(PlatformBundleType, string Bundle), Dictionary<BundleTierType, string>> prefixes = [];
    private readonly Dictionary<(string Version, BundleTierType, PlatformBundleType), OrderedDictionary<string, string>> versions = [];

    public BundleReceivedData(string versionCsvText, string settingCsvText) => IsDataValid =
        Read(settingCsvText, GetBundleSettingsHeaderDefinitions(), ReadSetting) && Read(versionCsvText, GetBundleVersionHeaderDefinitions(), ReadVersion);

    /// <summary>Both sheets could be read.</summary>
    public bool IsDataValid { get; }

    /// <returns>False when the sheets don't know this version, or not for this platform.</returns>
    public bool TryGetBundleCompleteInfo(string version, BundleTierType tier, PlatformBundleType platform, out IReadOnlyList<BundleNameCompleteInfo> bundles)
    {
        bundles = [];
        if (!IsDataValid || !versions.TryGetValue((version, tier, platform), out var codes)) return false;
        bundles =
        [
            .. from bundle in codes
               let prefix = prefixes.GetValueOrDefault((platform, bundle.Key))?.GetValueOrDefault(tier)
               where prefix is not null
               select new BundleNameCompleteInfo(bundle.Value, bundle.Key, prefix + bundle.Value),
        ];
        return true;
    }

    private static bool Read(string text, IReadOnlyDictionary<string, int> headers, Func<Func<string, int, string>, bool> readRow)
    {
        if (!TryParseGoogleSheet(text, out var lines) || !TryCreateHeaderIndexLookup(lines[0], headers, out var columns)) return false;
        foreach (var line in lines.Skip(1).Where(static line => line.Any(static cell => cell.Length > 0)))
            if (!readRow((header, offset) => columns.TryGetValue(header, out var column) ? line.ElementAtOrDefault(column.First + offset) ?? "" : ""))
                Trace.TraceWarning($"BundleReceivedData: a line says too little and is left out: {string.Join(',', line)}");
        return true;
    }

    /// <summary>A name, not a number.</summary>
    private static T Parse<T>(string text) where T : struct, Enum =>
        text.Length > 0 && char.IsLetter(text[0]) && Enum.TryParse<T>(text, ignoreCase: true, out var value) ? value : default;

    /// <summary>The first row of a bundle counts.</summary>
    private bool ReadSetting(Func<string, int, string> cell)
    {
        var platform = Parse<PlatformBundleType>(cell(BundleSettingsHeader.platform, 0));
        var name = cell(BundleSettingsHeader.bundleName, 0);
        if (platform == PlatformBundleType.None || name.Length == 0) return false;
        (BundleTierType Tier, string Prefix)[] urls =
        [
            (BundleTierType.Production, cell(BundleSettingsHeader.productionUrl, 0)), (BundleTierType.Staging, cell(BundleSettingsHeader.stagingUrl, 0)),
            (BundleTierType.Development, cell(BundleSettingsHeader.developmentUrl, 0)),
        ];
        return prefixes.TryAdd((platform, name), urls.Where(static url => url.Prefix.Length > 0).ToDictionary());
    }

    private bool ReadVersion(Func<string, int, string> cell)
    {
        var (version, platform) = (cell(BundleVersionHeader.version, 0), Parse<PlatformBundleType>(cell(BundleVersionHeader.platform, 0)));
        var tiers = Enumerable.Range(0, 3).Select(column => Parse<BundleTierType>(cell(BundleVersionHeader.support, column)))
            .Where(static tier => tier != BundleTierType.None).Distinct().ToList();
        if (version.Length == 0 || platform == PlatformBundleType.None || tiers.Count == 0) return false;
        foreach (var tier in tiers)
        {
            if (!versions.TryGetValue((version, tier, platform), out var codes)) versions[(version, tier, platform)] = codes = [];
            foreach (var name in BundleVersionHeader.bundleNameKeys)
                if (cell(name, 0) is { Length: > 0 } code) codes.TryAdd(name, code);
        }
        return true;
    }
}

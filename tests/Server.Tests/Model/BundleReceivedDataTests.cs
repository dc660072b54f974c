using Quendrix.Model.Sheets;

namespace Quendrix.Server.Tests.Model;

public sealed class BundleReceivedDataTests
{
    private const string Versions = "Support,,,Platform,Version,build,scene,sounds\rProduction,production,Staging,Windows,1.0,7,8,\r,,,Windows,1.1,9,9,9";

    private const string Settings = "Platform,BundleName,ProductionUrl,StagingUrl,DevelopmentUrl\r" +
        "windows,build,https://a/,https://s/,\rWindows,build,https://other/,,\rWindows,scene,https://b/,,\r7,sounds,https://c/,,";

    [Theory]
    [InlineData("1.0", BundleTierType.Production, "build 7 https://a/7, scene 8 https://b/8")]
    [InlineData("1.0", BundleTierType.Staging, "build 7 https://s/7")]
    [InlineData("1.0", BundleTierType.Development, null)]
    [InlineData("1.1", BundleTierType.Production, null)]
    public void Both_sheets_tell_where_a_versions_bundles_are(string version, BundleTierType tier, string? expected)
    {
        var isKnown = new BundleReceivedData(Versions, Settings).TryGetBundleCompleteInfo(version, tier, PlatformBundleType.Windows, out var bundles);
        Assert.Equal(expected,
            isKnown ? string.Join(", ", bundles.Select(static bundle => $"{bundle.BundleName} {bundle.VersionCode} {bundle.FullUrl}")) : null);
    }

    [Theory]
    [InlineData("", Settings)]
    [InlineData(Versions, "nothing,known")]
    public void Without_both_sheets_nothing_is_known(string versions, string settings) =>
        Assert.False(new BundleReceivedData(versions, settings).TryGetBundleCompleteInfo("1.0", BundleTierType.Production, PlatformBundleType.Windows, out _));
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Sheets;

namespace Quendrix.Game.Startup.Older;

/// <summary>Tries the two sheets that would tell a game which bundles to fetch, before anybody publishes them.</summary>
public sealed class BundleSheetsPopup : BasePopup
{
    private const string SampleVersions = """
        Support,,,Platform,Version,build,scene,sounds
        Production,Staging,,Windows,1.0.0,12,30,4
        Development,,,Windows,1.0.0,13,31,4
        """;

    private const string SampleSettings = """
        Platform,BundleName,ProductionUrl,StagingUrl,DevelopmentUrl
        Windows,build,https://bundles.example/build/,https://staging.example/build/,http://localhost/build/
        Windows,scene,https://bundles.example/scene/,https://staging.example/scene/,http://localhost/scene/
        Windows,sounds,https://bundles.example/sounds/,,http://localhost/sounds/
        """;

    private static readonly BundleTierType[] tiers = [BundleTierType.Production, BundleTierType.Staging, BundleTierType.Development];

    private readonly InputField versions = MakeSheet("versions", SampleVersions);
    private readonly InputField settings = MakeSheet("settings", SampleSettings);
    private readonly Segments tier = new(tiers.Select(static tier => $"{tier}"));
    private readonly Column found = new(8) { Height = 170 };

    public BundleSheetsPopup()
    {
        Frame = new PopupFrame(Localize("bundle_sheets"), width: 1400)
        {
            Body = [new Field(Localize("bundle_versions"), versions), new Field(Localize("bundle_addresses"), settings), new Row { Children = [tier] }, found],
        };
        foreach (var sheet in new[] { versions, settings }) sheet.Changed.Add(_ => Show());
        tier.Changed.Add(_ => Show());
        Show();
    }

    private static InputField MakeSheet(string name, string sample) =>
        new() { Name = name, IsMultiline = true, Text = sample, Style = Lettering.Small };

    private static string ReadSheet(InputField sheet) => sheet.Text.ReplaceLineEndings("\r");

    private void Show()
    {
        var version = Engine.Stage.Current.Services.Desktop.AppVersion;
        new BundleReceivedData(ReadSheet(versions), ReadSheet(settings))
            .TryGetBundleCompleteInfo(version, tiers[tier.Chosen], PlatformBundleType.Windows, out var bundles);
        found.DestroyChildren();
        foreach (var bundle in bundles) found.Add(new Fact(bundle.BundleName, bundle.FullUrl));
        if (bundles.Count == 0) found.Add(new Label { Text = Localize("no_bundles", version), Style = Lettering.Body });
    }
}

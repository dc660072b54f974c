using Quendrix.Engine;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Startup;

/// <summary>
/// Files that came with the game and belong together. The asset build lists them, so that a damaged installation is noticed.
/// </summary>
internal static class AssetBundle
{
    private const string Manifest = "build";

    private static AssetFolder Assets => Stage.Current.Services.Assets;

    public static IReadOnlyList<string> ReadNames() => Read(Manifest) ?? [];

    /// <returns>The first file that isn't there; null when the bundle is whole.</returns>
    public static string? FindMissing(string bundle) =>
        Read(bundle) is { } files ? files.FirstOrDefault(static file => !Assets.Has(file)) : PathOf(bundle);

    public static float MegabytesOf(string bundle) =>
        (Read(bundle) ?? []).Where(Assets.Has).Sum(static file => new FileInfo(Assets.PathOf(file)).Length) / 1e6f;

    private static string PathOf(string bundle) => $"bundles/{bundle}";

    private static string[]? Read(string bundle) =>
        Assets.Has(PathOf(bundle)) ? Assets.ReadText(PathOf(bundle)).Split('\n', StringSplitOptions.RemoveEmptyEntries) : null;
}

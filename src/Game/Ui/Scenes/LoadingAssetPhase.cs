namespace Quendrix.Game.Ui.Scenes;

/// <summary>How far the game has come on its way to the main scene.</summary>
public enum LoadingAssetPhase
{
    CheckSupportedVersions,
    CheckBundleManifest,
    FinishLoadingEachCachedBundle,
    LoadLevelAsny,
    StartChangeScene,
}

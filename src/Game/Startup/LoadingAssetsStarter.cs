using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Startup;

/// <summary>Between the login and the main scene.</summary>
public sealed class LoadingAssetsStarter : GameScene
{
    protected override void OnStarted()
    {
        LoadingScreen.Active = true;
        DownloadingAssetController.Instance.StartDownloadingAssetBundle();
    }
}

using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Scenes;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Startup;

/// <summary>
/// Brings the game from its start to the main scene: asks before the first connection whether this game may play, and looks after
/// the login whether all is there that came with it. What speaks against it is told with a way to start anew.
/// </summary>
public sealed partial class DownloadingAssetController : Singleton<DownloadingAssetController>
{
    private static LoadingAssetPopup LoadingScreen => LoadingAssetPopup.Instance;

    /// <summary>Looks whether all files are there that came with the game, and goes on to the main scene.</summary>
    public void StartDownloadingAssetBundle() => Run(LoadBundles());

    /// <param name="textKeys">Begin the keys of what the player reads.</param>
    private static void Fail(ErrorCode code, string why, string textKeys = "startup_error")
    {
        Log.Warning($"DownloadingAssetController: {code}, {why}");
        AnalyticManager.Instance.FailStep($"{code}");
        NetworkErrorPopup.Show(textKeys, (int)code);
    }

    private static IEnumerator<Wait> LoadBundles()
    {
        TimeCapturingHelper.Begin("Bundles");
        var analytics = AnalyticManager.Instance;
        analytics.PassStep(AnalyticEventID.First_03_CheckVersionAndSettingCsv);
        analytics.BeginStep(AnalyticEventID.First_04_LoadAssetBundleManifest);
        LoadingScreen.ShowPhase(LoadingAssetPhase.CheckBundleManifest);
        var names = AssetBundle.ReadNames();
        if (names.Count == 0)
        {
            Fail(ErrorCode.ErrorRequestManifestBundle, "the list of bundles is missing", "broken_game");
            yield break;
        }
        analytics.FinishStep();
        analytics.PassStep(AnalyticEventID.First_05_ConstructCachedBundleNamesList);
        analytics.PassStep(AnalyticEventID.First_06_StartLoadingCachedBundles);
        for (var i = 0; i < names.Count; i++)
        {
            analytics.BeginStep(AnalyticEventID.First_07_FinishLoadingEachCachedBundle);
            if (AssetBundle.FindMissing(names[i]) is { } missing)
            {
                Fail(ErrorCode.FailToGetCachedAssetBundleFromWebRequest, $"{missing} of {names[i]} is missing", "broken_game");
                yield break;
            }
            analytics.FinishStep(names[i]);
            LoadingScreen.ShowPhase(LoadingAssetPhase.FinishLoadingEachCachedBundle, (i + 1f) / names.Count);
            yield return Wait.Frame;
        }
        Instance.Run(LoadNextLevel());
    }

    /// <summary>The main scene takes over once it is ready, and the loading screen says so.</summary>
    private static IEnumerator<Wait> LoadNextLevel()
    {
        var analytics = AnalyticManager.Instance;
        TimeCapturingHelper.Begin("Main scene");
        analytics.PassStep(AnalyticEventID.First_08_LoadLevelAsny);
        LoadingScreen.ShowPhase(LoadingAssetPhase.LoadLevelAsny);
        var level = Stage.Current.Scenes.LoadInBackground(LoadSceneManager.HOME);
        yield return Wait.Until(() => level.Progress >= SceneLoad.Held);
        analytics.ReachStep(AnalyticEventID.First_09_StartChangeScene);
        LoadingScreen.ShowPhase(LoadingAssetPhase.StartChangeScene);
        level.IsAllowed = true;
    }
}

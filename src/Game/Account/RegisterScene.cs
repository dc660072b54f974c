using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Game.Startup;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Account;

/// <summary>Founds a club for the manager whose name the player chose.</summary>
public sealed class RegisterScene : GameScene
{
    protected override void OnStarted()
    {
        LoadingScreen.Active = true;
        LoadingScreen.SetStatus("load_register");
        Run(WaitAndAutoRegister());
    }

    private static IEnumerator<Wait> WaitAndAutoRegister()
    {
        yield return Wait.Seconds(1);
        AuthenticationManager.Instance.AutoRegister(TutorialManager.Instance.selectedManagerName, OnRegistered);
    }

    private static void OnRegistered(bool isSuccess)
    {
        if (isSuccess)
        {
            TutorialManager.Instance.UpdateCheckPoint(TutorialManager.registrationDoneCheckpointKey);
            LoadSceneManager.LoadScene(LoadSceneManager.LOADINGASSETS);
            return;
        }
        Log.Warning("RegisterScene: register failed");
        NetworkController.Instance.LogClientError("RegisterScene: fail AutoRegister() from backend.", Environment.StackTrace).Quietly();
        NetworkErrorPopup.Show("lost_connection", (int)DownloadingAssetController.ErrorCode.FailAutoRegister);
    }
}

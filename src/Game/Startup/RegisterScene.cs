using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Startup;

/// <summary>Founds a club for the manager whose name the player chose.</summary>
public sealed class RegisterScene : GameScene
{
    protected override void OnStarted()
    {
        LoadingScreen.Active = true;
        LoadingScreen.SetStatus("load_register");
        TimeCapturingHelper.Begin("Registration");
        AnalyticManager.Instance.ReportRegisterPage();
        Run(WaitAndAutoRegister());
    }

    private static IEnumerator<Wait> WaitAndAutoRegister()
    {
        yield return Wait.Seconds(1);
        var tutorial = TutorialManager.Instance;
        var name = tutorial.selectedManagerName;
        if (name.Length == 0) name = ManagerNameUtilsHelper.GetRandomGeneratedManagerName();
        AuthenticationManager.Instance.AutoRegister(name, tutorial.SkipTutorial, BeginClub, TellFailure);
    }

    private static void BeginClub()
    {
        var tutorial = TutorialManager.Instance;
        tutorial.UpdateCheckPoint(TutorialManager.registrationDoneCheckpointKey);
        AnalyticManager.Instance.Report(AnalyticEventID.Auto_Registration_Complete,
            ("nameTouched", tutorial.isNameTouched), ("nameChanged", tutorial.isNameChanged));
        AnalyticManager.Instance.Report(tutorial.banClubNameCountHappenedCount == 0
            ? AnalyticEventID.Tutorial2_Register_Complete_Clean : AnalyticEventID.Tutorial2_Register_Complete_AfterBanName);
        LoadSceneManager.LoadScene(LoadSceneManager.LOADINGASSETS);
    }

    private static void TellFailure(string error)
    {
        Log.Warning("RegisterScene: register failed");
        NetworkController.Instance.LogClientError("RegisterScene: fail AutoRegister() from backend.", Environment.StackTrace).Quietly();
        AnalyticManager.Instance.Report(AnalyticEventID.Tutorial2_Register_Fail_Others);
        ServerError.TellAtStart(error, "no_registration", (int)DownloadingAssetController.ErrorCode.FailAutoRegister);
    }
}

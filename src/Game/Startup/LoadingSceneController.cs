using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Startup;

/// <summary>Connects to the game server, fetches newer texts and logs this device in. A manager who has no club yet goes to found one.</summary>
public sealed class LoadingSceneController : GameScene
{
    private const float LangUpdateShare = 0.5f;

    private float loadingProgress;

    protected override void OnStarted()
    {
        LoadingScreen.SetProgress(0);
        LoadingScreen.SetStatus("load_update_lang");
        TimeCapturingHelper.Begin("Connection");
        NetworkController.Instance.OnNetworkOpen += static () => TimeCapturingHelper.Begin("Texts");
        NetworkController.Instance.StartNewConnection();
        LocalizationManager.Instance.CheckUpdateFromServer(progress: AddLanguage, Authenticate);
        ProhibitedWordManager.Instance.CheckUpdateFromServer();
    }

    private void AddLanguage() => LoadingScreen.SetProgress(loadingProgress += LangUpdateShare / LocalizationManager.LanguageList.Count);

    private void Authenticate()
    {
        TimeCapturingHelper.Begin("Login");
        LoadingScreen.SetStatus("load_auth");
        AuthenticationManager.Instance.Authenticate(OnAuthenComplete);
    }

    private static void OnAuthenComplete(bool isSuccess)
    {
        if (!isSuccess && LostClub.IsMissed)
        {
            LoadingScreen.Active = false;
            LostClub.Ask(giveUp: static () => OnAuthenComplete(isSuccess: false));
            return;
        }
        LoadingScreen.SetProgress(1);
        LoadingScreen.SetStatus(isSuccess ? "load_all_set" : "load_register");
        LoadSceneManager.LoadScene(isSuccess ? LoadSceneManager.LOADINGASSETS : LoadSceneManager.TUTORIAL);
    }
}

using Quendrix.Game.Account;
using Quendrix.Game.Net;

namespace Quendrix.Game.Startup;

/// <summary>Connects to the game server, fetches newer texts and logs this device in. Who has no club yet goes to found one.</summary>
public sealed class LoadingSceneController : GameScene
{
    private const float LangUpdateShare = 0.5f;
    private const float AuthShare = 0.25f;

    private float loadingProgress;

    protected override void OnStarted()
    {
        LoadingScreen.SetProgress(0);
        LoadingScreen.SetStatus("load_update_lang");
        NetworkController.Instance.StartNewConnection();
        LocalizationManager.Instance.CheckUpdateFromServer(
            progress: () => Advance(LangUpdateShare / LocalizationManager.LanguageList.Count, "load_update_lang"), Authenticate);
    }

    private void Authenticate()
    {
        LoadingScreen.SetStatus("load_auth");
        AuthenticationManager.Instance.Authenticate(OnAuthenComplete);
    }

    private void OnAuthenComplete(bool isSuccess)
    {
        if (isSuccess) Advance(AuthShare, "load_scene");
        else Advance(1, "load_register");
        LoadSceneManager.LoadScene(isSuccess ? LoadSceneManager.LOADINGASSETS : LoadSceneManager.TUTORIAL);
    }

    private void Advance(float share, string status)
    {
        loadingProgress += share;
        LoadingScreen.SetProgress(loadingProgress);
        LoadingScreen.SetStatus(status);
    }
}

using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Game.Debug;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Startup;

/// <summary>The first scene, to which every restart returns: the logo, then the checks before the game connects.</summary>
public sealed class GameStart : GameScene, IClickHandler
{
    private readonly StartupSettings settings;
    private readonly LogoAnimation logoAnimation;

    public GameStart(StartupSettings settings)
    {
        this.settings = settings;
        // Another game may have had the saves until the player closed it.
        Stage.Current.Services.Preferences.Refresh();
        CatchesPointer = true;
        Add(logoAnimation = new LogoAnimation());
    }

    /// <summary>A press or a key skips the logo.</summary>
    public void Clicked(PointerEvent pointer) => logoAnimation.Skip();

    /// <summary>A server of the game's own starts behind the logo.</summary>
    protected override void OnStarted()
    {
        TimeCapturingHelper.RecordIfAsked("Logo");
        NetworkController.Instance.PassPhrase = settings.PassPhrase;
        if (settings.IsForDevelopers) _ = DebugTools.Instance;
        var server = settings.FindServer();
        logoAnimation.StartAnimLogo(startTime: 1, waitTime: 0.5f, endTime: 2, () => LoadAssets(server));
    }

    protected override void KeyPressed(KeyPress press) => logoAnimation.Skip();

    private void LoadAssets(Task<ServerAddress> server)
    {
        LoadingScreen.Active = true;
        DownloadingAssetController.Instance.StartCheckingSupportedVersion(settings, server);
    }
}

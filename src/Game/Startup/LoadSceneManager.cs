using Quendrix.Engine;
using Quendrix.Game.Account;
using Quendrix.Game.Home;
using Quendrix.Game.Tutorial;

namespace Quendrix.Game.Startup;

/// <summary>The scenes of the game, in the order in which a new player sees them. A known one goes from Loading to LoadingAssets.</summary>
public static class LoadSceneManager
{
    public const string SPLASH = "Splash";
    public const string LOADING = "Loading";
    public const string TUTORIAL = "MainSceneTutorial";
    public const string REGISTER = "Register";
    public const string LOADINGASSETS = "LoadingAssets";
    public const string HOME = "MainScene";

    /// <summary>Begins the game on an empty stage.</summary>
    public static void Begin(Stage stage, StartupSettings settings)
    {
        var scenes = stage.Scenes;
        scenes.Register(SPLASH, () => new GameStart(settings));
        scenes.Register(LOADING, static () => new LoadingSceneController());
        scenes.Register(TUTORIAL, static () => new TutorialPlay());
        scenes.Register(REGISTER, static () => new RegisterScene());
        scenes.Register(LOADINGASSETS, static () => new LoadingAssetsStarter());
        scenes.Register(HOME, static () => new MainScene());
        scenes.Load(SPLASH);
    }

    public static void LoadScene(string scene) => Stage.Current.Scenes.Load(scene);

    /// <summary>Begins anew, from any place. Nothing of this run is left but what is stored.</summary>
    public static void Restart() => Stage.Current.Scenes.LoadAlone(SPLASH);
}

using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Home;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Tutorial.Help;

namespace Quendrix.Game.Startup;

/// <summary>Begins the game on an empty stage.</summary>
public static class GameScenes
{
    public static void Begin(Stage stage, StartupSettings settings)
    {
        var scenes = stage.Scenes;
        scenes.Register(LoadSceneManager.SPLASH, () => new GameStart(settings));
        scenes.Register(LoadSceneManager.LOADING, static () => new LoadingSceneController());
        scenes.Register(LoadSceneManager.TUTORIAL, static () => new TutorialPlay());
        scenes.Register(LoadSceneManager.REGISTER, static () => new RegisterScene());
        scenes.Register(LoadSceneManager.LOADINGASSETS, static () => new LoadingAssetsStarter());
        scenes.Register(LoadSceneManager.HOME, static () => new MainScene { Children = [new PageHelp()] });
        scenes.Load(LoadSceneManager.SPLASH);
    }
}

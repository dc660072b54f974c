using Quendrix.Engine;

namespace Quendrix.Game.Core;

/// <summary>The scenes of the game, in the order in which a new player sees them. A known one goes from Loading to LoadingAssets.</summary>
public static class LoadSceneManager
{
    public const string SPLASH = "Splash";
    public const string LOADING = "Loading";
    public const string TUTORIAL = "MainSceneTutorial";
    public const string REGISTER = "Register";
    public const string LOADINGASSETS = "LoadingAssets";
    public const string HOME = "MainScene";

    public static void LoadScene(string scene) => Stage.Current.Scenes.Load(scene);

    /// <summary>Begins anew, from any place. Nothing of this run is left but what is stored.</summary>
    public static void Restart()
    {
        UnsavedSquad.KeepAll();
        Stage.Current.Scenes.LoadAlone(SPLASH);
    }
}

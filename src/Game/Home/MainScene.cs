using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Startup;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home;

/// <summary>The game itself, once the player is logged in.</summary>
public sealed class MainScene : GameScene
{
    public MainScene() => Add(new Label
    {
        Place = Place.TopLeft(32, 28, float.NaN, float.NaN), Style = Lettering.Page, Text = UserManager.Instance.ClubData!.Name,
    });

    protected override void OnStarted()
    {
        LoadingScreen.Destroy();
        var tutorial = TutorialManager.Instance;
        if (!tutorial.IsTutorialCompleted) tutorial.UpdateCheckPoint(TutorialManager.tutorialDoneCheckpointKey);
    }
}

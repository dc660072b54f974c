using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Notifications;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Home;

/// <summary>The game itself, once the player is logged in.</summary>
public sealed class MainScene : GameScene
{
    private readonly MainMenu menu = new();

    public MainScene()
    {
        Add(menu);
        Add(new TopMenu(menu));
    }

    protected override void OnStarted()
    {
        LoadingScreen.Destroy();
        AnalyticManager.Instance.LeaveStart();
        MatchDataManager.Instance.ReloadFixtures();
        _ = LocalNotificationManager.Instance;
        menu.OpenPage(Page.Home);
        var tutorial = TutorialManager.Instance;
        if (!tutorial.IsTutorialCompleted)
            tutorial.UpdateCheckPoint(TutorialManager.tutorialDoneCheckpointKey, then: LoginRewards.Instance.Start);
    }

    /// <summary>Escape closes a popup, then the menu, leads back step by step to the home page, and asks there whether to leave.</summary>
    protected override void KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape || UIManager.inst!.HasActivePopup) base.KeyPressed(press);
        else if (menu.IsMainMenuShown) menu.HideMainMenu();
        else if (!TopMenu.Instance!.GoBack() && !menu.GoBack()) base.KeyPressed(press);
    }
}

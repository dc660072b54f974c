using Quendrix.Engine.Input;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Notifications;
using Quendrix.Game.Services;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Home;

/// <summary>The game itself, once the player is logged in.</summary>
public sealed class MainScene : GameScene, IQuitAware
{
    private readonly MainMenu menu = new();

    public MainScene()
    {
        Add(menu);
        Add(new TopMenu(menu));
    }

    /// <summary>A match may have kept the player from saving, or he has closed the window without an answer.</summary>
    public void Quitting() => UnsavedSquad.KeepAll();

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

    protected override void OnShown()
    {
        base.OnShown();
        Stage!.MayClose = MayClose;
    }

    protected override void OnHidden()
    {
        Stage!.MayClose = null;
        base.OnHidden();
    }

    /// <summary>Escape closes a popup, then the menu, leads back step by step to the home page, and asks there whether to leave.</summary>
    protected override void KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape || NetworkErrorPopup.IsShowing || UIManager.inst!.HasActivePopup) base.KeyPressed(press);
        else if (menu.IsMainMenuShown) menu.HideMainMenu();
        else if (!TopMenu.Instance!.GoBack() && !menu.GoBack()) base.KeyPressed(press);
    }

    /// <summary>
    /// Unsaved changes are asked for: first a design, then those on the page, then squads that a match has kept him from saving. A manager who
    /// closes the window again, or has lost the server, just leaves.
    /// </summary>
    private bool MayClose()
    {
        // Its page may not have been opened yet.
        var squads = new Queue<SquadSaving>([new LeagueSquadSaving(), .. menu.All<SquadSaving>()]);
        var editor = UIManager.inst!.GetPopup<ItemEditorPopup>();
        var hasChanges = editor is not null || menu.StayOnPage is not null || squads.Any(static squad => squad.HasChanges);
        var isAsked = UIManager.inst.GetPopup<ConfirmPopup>() is not null;
        if (!hasChanges || isAsked || NetworkErrorPopup.IsShowing || NetworkController.Instance.IsAsking) return true;
        if (editor is null) LeavePage(squads);
        else editor.AskBefore(() => LeavePage(squads));
        return false;
    }

    private void LeavePage(Queue<SquadSaving> squads)
    {
        if (menu.StayOnPage is { } ask) ask(() => SettleAndQuit(squads));
        else SettleAndQuit(squads);
    }

    private void SettleAndQuit(Queue<SquadSaving> squads)
    {
        if (squads.TryDequeue(out var next)) next.SettleFirst(() => SettleAndQuit(squads));
        else Stage!.Quit();
    }
}

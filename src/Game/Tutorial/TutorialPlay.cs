using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.Menu;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Notifications;
using Quendrix.Game.Services;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Game.Tutorial.Steps;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Tutorial;

/// <summary>A new player's first minutes: he helps out in a club that isn't his, on the real pages, and is offered his own.</summary>
public sealed class TutorialPlay : GameScene, IShowsModel, IPauseAware, IWindowFocusAware, IQuitAware
{
    private readonly TutorialMachine machine;
    private TopMenu? bar;

    public TutorialPlay()
    {
        Add(Guide);
        machine = Add(new TutorialMachine(TutorialScript.Read("data/tutorial.json"), Guide) { Scene = this });
        Guide.Skipped = AskToSkip;
    }

    internal TutorialGuide Guide { get; } = new();

    internal PracticeClub Club { get; } = new();

    /// <summary>Of the practice club, which comes to life with it.</summary>
    internal MainMenu Menu => (bar ??= OpenClub()).Menu;

    public void ShowModel()
    {
        if (bar is not null && UserManager.Instance.SquadManager.IsDataChanged) machine.Send("player_swapped");
    }

    public void PauseChanged(bool paused)
    {
        LogPlace($"OnApplicationPause({paused})");
        TutorialManager.Instance.SendNewTutorialFlowPauseCheckPoint();
        if (!paused && bar is not null) Club.BeginDay();
    }

    public void WindowFocusChanged(bool focused) => LogPlace($"OnApplicationFocus({focused})");

    public void Quitting() => LogPlace("OnApplicationQuit()");

    /// <summary>The player gets a club of his own.</summary>
    internal void AskForName()
    {
        if (bar is not null) CloseClub(bar);
        // Its pages look after the practice club until they are gone.
        After(0, () =>
        {
            if (bar is not null) Club.Leave();
            bar = null;
            First<TutorialRegisterMessage>()?.Destroy();
            Add(new TutorialRegisterMessage());
        }, nameof(AskForName));
    }

    protected override void OnCreated() => LocalizationManager.Instance.OnLanguageChange += machine.Repeat;

    protected override void OnDestroyed()
    {
        if (LocalizationManager.HasInstance) LocalizationManager.Instance.OnLanguageChange -= machine.Repeat;
    }

    /// <summary>A popup that belongs to the step stays until the player has done what it is there for.</summary>
    protected override void KeyPressed(KeyPress press)
    {
        if (press.Key == Key.Escape && Guide.HoldsFocus) UIManager.inst!.Show(new QuitConfirmationPopup());
        else base.KeyPressed(press);
    }

    protected override void OnStarted()
    {
        LoadingScreen.Active = false;
        SoundManager.Instance.Play("bgm");
        AnalyticManager.Instance.LeaveStart();
        TutorialManager.Instance.CheckAndSetFirstSession();
        TutorialManager.Instance.ForgetSkip();
        _ = LocalNotificationManager.Instance;
    }

    /// <summary>Where newcomers leave.</summary>
    private void LogPlace(string happened) =>
        Log.Info($"TutorialManager: Report analytic {happened}, checkpoint: {TutorialManager.Instance.CheckPoint}, activeStateName: {machine.Current}");

    private TopMenu OpenClub()
    {
        Club.Enter();
        return Add(new TopMenu(Add(new MainMenu())));
    }

    private static void CloseClub(TopMenu bar)
    {
        var popups = UIManager.inst!;
        popups.DespawnAllPopup();
        bar.Menu.Destroy();
        bar.Destroy();
        (popups.PageMenu, popups.BarLines, popups.RewardCounters) = (null, null, null);
    }

    /// <summary>Whoever knows the game says so at the start, and isn't asked twice.</summary>
    internal void Welcome(Action played) => Ask("welcome_manager", "ask_skip_tutorial", ("skip_to_play", "go_to_tutorial"), played);

    /// <summary>A manager who only pressed the wrong button plays on.</summary>
    private void AskToSkip() => Ask("skip_title", "skip_message", ("skip_tutorial", "keep_playing"), static () => { });

    private void Ask(string title, string message, (string Skip, string Play) answers, Action played) =>
        UIManager.inst!.Show(new ConfirmPopup(Localize(title), Localize(message), answer =>
        {
            if (answer == ConfirmPopup.Result.Cancel) Skip();
            else played();
        }, (Localize(answers.Skip), Localize(answers.Play))));

    private void Skip()
    {
        TutorialManager.Instance.Skip();
        machine.Send("skip");
    }
}

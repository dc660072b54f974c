using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Services;

/// <summary>The first launch of the game is followed step by step, to see where new players are lost.</summary>
partial class AnalyticManager : IPauseAware
{
    private const string FirstLaunchKey = nameof(AnalyticEventID.First_01_LaunchGame);
    private const int LongestError = 500;

    private AnalyticEventID? step;
    private long stepBegan;

    /// <summary>The game was opened, or came back after it was minimised.</summary>
    private long sessionBegan;

    /// <summary>True until the first restart of a game that was never played on this device.</summary>
    public bool IsFirstLaunch { get; private set; }

    /// <summary>Since the last step began.</summary>
    public string ElapsedTime =>
        Stage!.Time.GetElapsedTime(stepBegan).TotalSeconds.ToString("0.000", CultureInfo.InvariantCulture);

    /// <summary>-1 when nobody knows any more.</summary>
    public string HoursFromFirstLaunch
    {
        get
        {
            var isKnown = DateTimeHelper.TryParse(Stage!.Services.Preferences.GetText(FirstLaunchKey), out var launch);
            return (isKnown ? (Stage.Time.GetUtcNow().UtcDateTime - launch).TotalHours : -1).ToString("0.0", CultureInfo.InvariantCulture);
        }
    }

    private string StepName => step.ToString()!["First_".Length..];

    /// <summary>The game reached the internet.</summary>
    public void ReportLaunch()
    {
        var preferences = Stage!.Services.Preferences;
        if (preferences.Has(FirstLaunchKey)) return;
        preferences.Set(FirstLaunchKey, DateTimeHelper.ConvertToString(Stage.Time.GetUtcNow().UtcDateTime));
        IsFirstLaunch = true;
        Report(AnalyticEventID.First_01_LaunchGame);
    }

    /// <summary>The game didn't reach the internet.</summary>
    public void ReportNoInternet()
    {
        if (!Stage!.Services.Preferences.Has(FirstLaunchKey)) Report(AnalyticEventID.Popup_FirstSession_NoInternet);
    }

    /// <summary>The player has come to where clubs are founded.</summary>
    public void ReportRegisterPage()
    {
        if (!IsFirstLaunch) Report(AnalyticEventID.NotFirst_10_ReachRegisterPage, ("elapseTime", ElapsedTime));
        FinishStep();
    }

    public void BeginStep(AnalyticEventID step) => (this.step, stepBegan) = (step, Stage!.Time.GetTimestamp());

    /// <summary>There was nothing to wait for.</summary>
    public void PassStep(AnalyticEventID step)
    {
        BeginStep(step);
        FinishStep();
    }

    /// <summary>Reported at its start, with the time that the way here took.</summary>
    public void ReachStep(AnalyticEventID step)
    {
        this.step = step;
        FinishStep();
        BeginStep(step);
    }

    /// <param name="assetName">What was loaded in this step.</param>
    public void FinishStep(string? assetName = null)
    {
        if (!IsFirstLaunch || step is not { } done) return;
        if (assetName is null) Report(done, ("elapseTime", ElapsedTime));
        else Report(done, ("elapseTime", ElapsedTime), ("assetName", assetName));
    }

    protected override void OnStarted() => sessionBegan = Stage!.Time.GetTimestamp();

    /// <summary>Whoever goes away from here isn't lost at the start.</summary>
    public void LeaveStart() => step = null;

    /// <summary>The step ended in a message that the game can't go on.</summary>
    public void FailStep(string error)
    {
        if (!IsFirstLaunch || step is null) return;
        Report(AnalyticEventID.First_Error_Occur, ("elapseTime", ElapsedTime), ("checkpointName", StepName),
            ("errorMessage", error[..Math.Min(error.Length, LongestError)]));
        step = null;
    }

    public void PauseChanged(bool paused)
    {
        if (!paused) sessionBegan = Stage!.Time.GetTimestamp();
        else if (UserManager.HasInstance && UserManager.Instance.UserData is not null)
            LogSession(IPageMenu.Current);
        if (!paused || !IsFirstLaunch) return;
        if (step is not null) Report(AnalyticEventID.First_LoadingAndRegister_OnPause, ("checkpointName", StepName));
        else if (IPageMenu.Current is { } menu && UserManager.Instance.UserData!.IsTutorialCompleted)
            Report(AnalyticEventID.First_Screen_OnPause, ("screenName", menu.CurrentPage));
    }

    private void LogSession(IPageMenu? menu)
    {
        var session = Stage!.Time.GetElapsedTime(sessionBegan);
        var page = menu?.TimeOnPage is { } time && time < session ? time : session;
        Log.Info($"MinimizeGame: totalTimeSpend:{(int)session.TotalSeconds},timeSpend:{(int)page.TotalSeconds},finalPage:{menu?.LastSelectedPage},");
    }
}

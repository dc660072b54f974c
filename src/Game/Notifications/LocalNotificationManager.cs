using Quendrix.Engine;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Notifications;

/// <summary>
/// Reminds the manager of what his club needs: over the page while he plays, on his desktop while the game is minimised. What was due
/// while it didn't run is told when he comes back on the same day.
/// </summary>
public sealed partial class LocalNotificationManager : Singleton<LocalNotificationManager>, IShowsModel, IPauseAware, IQuitAware
{
    private const float SecondsToRead = 8;

    private static readonly TimeSpan Late = TimeSpan.FromMinutes(1);

    private readonly Reminder[] reminders = Implementations<Reminder>.MakeAll();
    private LocalNotificationMainSaveData saved = new();
    private DesktopBell? bell;

    /// <summary>What the manager will be reminded of, the earliest first.</summary>
    public IReadOnlyList<ScheduledNotification> Coming => saved.All;

    private DateTime Now => Stage!.Time.GetLocalNow().DateTime;

    private string Today => DateTimeHelper.ConvertToString(Now.Date);

    /// <summary>Each answer of the server may bring a reason or take one away.</summary>
    public void ShowModel()
    {
        if (saved.userID != User) Load();
        TellAndPlan();
    }

    /// <summary>Tells a developer something after a while.</summary>
    public void ScheduleTestMessage(TimeSpan delay, string title, string message)
    {
        saved.Add(ScheduledNotification.Of(LocalNotificationType.TestMessage, Now + delay, new Occasion(delay, message, title)));
        Save();
    }

    public void CancelAllScheduledLocalNotifications()
    {
        saved = new LocalNotificationMainSaveData { userID = User };
        Save();
    }

    /// <summary>The player has pressed it, here or on his desktop.</summary>
    public void Open(LocalNotificationType type)
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Check_Local_Notification, ("notiName", type));
        if (Find(type) is not { Page: { } page } reminder) return;
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
        IPageMenu.Current!.OpenPage(page, subject: reminder.Subject);
    }

    public void PauseChanged(bool paused)
    {
        if (paused)
        {
            Plan(isLeaving: true);
            bell = new DesktopBell(Stage!, Coming);
            return;
        }
        bell?.Dispose();
        bell = null;
        TellAndPlan();
    }

    public void Quitting()
    {
        if (!Stage!.IsPaused) Plan(isLeaving: true);
    }

    protected override void OnStarted() => Run(Watch());

    protected override void OnDestroyed() => bell?.Dispose();

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Until(() => !NetworkErrorPopup.IsShowing && Coming is [var next, ..] && next.time <= Now);
            TellDue();
        }
    }

    /// <summary>After a long absence the game starts anew, and what was due is told then.</summary>
    private void TellAndPlan()
    {
        if (NetworkErrorPopup.IsShowing) return;
        TellDue();
        Plan();
    }

    /// <summary>Of several that were due during an absence the last one is told.</summary>
    private void TellDue()
    {
        var due = Coming.TakeWhile(reminder => reminder.time <= Now).ToList();
        if (due.Count == 0) return;
        foreach (var reminder in due)
        {
            saved.Remove(reminder);
            if (Find(reminder.notifiedType)?.DayKey is { } key)
                Stage!.Services.Preferences.Set(key, DateTimeHelper.ConvertToString(reminder.time.Date));
        }
        Save();
        if (due.FindLast(IsWorthTelling) is { } last) Run(Tell(last));
    }

    /// <summary>Matches that have begun aren't; a building that was finished today is.</summary>
    private bool IsWorthTelling(ScheduledNotification reminder) =>
        Now - reminder.time < Late || reminder.time.Date == Now.Date && Find(reminder.notifiedType)?.Page is not null;

    /// <summary>Waits until the day's matches are known, as it may be too late for it by then, and until no other note is in sight.</summary>
    private IEnumerator<Wait> Tell(ScheduledNotification reminder)
    {
        yield return Wait.Until(static () =>
            UIManager.inst is { HasNote: false } && IPageMenu.Current?.CurrentPage is not null && !MatchDataManager.Instance.IsBusy);
        if (IsSeen(reminder) || !IsWorthTelling(reminder)) yield break;
        Log.Info($"LocalNotificationManager: {reminder.notifiedType}");
        var text = reminder.Title == Occasion.GameName ? reminder.Message : $"{reminder.Title}: {reminder.Message}";
        UIManager.inst!.ShowNotification(text, SecondsToRead, opened: Find(reminder.notifiedType)?.Page is null ? null : () => Open(reminder.notifiedType));
        DesktopBell.Ring(Stage!, reminder);
    }

    /// <summary>A manager who looks at the page that it leads to, sees it there.</summary>
    private bool IsSeen(ScheduledNotification reminder) =>
        !Stage!.IsPaused && IPageMenu.Current!.CurrentPage == Find(reminder.notifiedType)?.Page;

    private Reminder? Find(LocalNotificationType type) => Array.Find(reminders, reminder => reminder.Type == type);
}

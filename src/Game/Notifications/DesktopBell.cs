using Quendrix.Engine;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Notifications;

/// <summary>Tells reminders on the desktop while the window is minimised and the game stands still.</summary>
internal sealed class DesktopBell : IDisposable
{
    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(10);

    private readonly Stage stage;
    private readonly Queue<ScheduledNotification> coming;
    private readonly ITimer timer;

    public DesktopBell(Stage stage, IEnumerable<ScheduledNotification> coming)
    {
        (this.stage, this.coming) = (stage, new Queue<ScheduledNotification>(coming));
        // Looks at the clock now and then: a machine that sleeps, or whose clock is set, would mislead one long wait.
        timer = stage.Time.CreateTimer(_ => Ring(), null, Pace, Pace);
    }

    public static void Ring(Stage stage, ScheduledNotification reminder) =>
        stage.Services.Desktop.Notify(reminder.Title, reminder.Message, () => stage.Post(() => Answer(stage, reminder.notifiedType)));

    public void Dispose() => timer.Dispose();

    /// <summary>Whoever was away for long finds a game that begins anew, and is led to the page after that.</summary>
    private static void Answer(Stage stage, LocalNotificationType pressed)
    {
        if (NetworkErrorPopup.IsShowing || IPageMenu.Current?.CurrentPage is null) stage.Post(() => Answer(stage, pressed));
        else LocalNotificationManager.Instance.Open(pressed);
    }

    private void Ring()
    {
        lock (coming)
            while (coming.TryPeek(out var next) && next.time <= stage.Time.GetLocalNow().DateTime)
            {
                Ring(stage, next);
                coming.Dequeue();
            }
    }
}

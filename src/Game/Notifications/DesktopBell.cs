using Quendrix.Engine;

namespace Quendrix.Game.Notifications;

/// <summary>Tells reminders on the desktop while the window is minimised and the game stands still.</summary>
internal sealed class DesktopBell : IDisposable
{
    private static readonly TimeSpan Pace = TimeSpan.FromSeconds(10);

    private readonly StageServices services;
    private readonly Queue<ScheduledNotification> coming;
    private readonly ITimer timer;

    public DesktopBell(StageServices services, IEnumerable<ScheduledNotification> coming)
    {
        (this.services, this.coming) = (services, new Queue<ScheduledNotification>(coming));
        // Looks at the clock now and then: a machine that sleeps, or whose clock is set, would mislead one long wait.
        timer = services.Time.CreateTimer(_ => Ring(), null, Pace, Pace);
    }

    public void Dispose() => timer.Dispose();

    private void Ring()
    {
        lock (coming)
            while (coming.TryPeek(out var next) && next.time <= services.Time.GetLocalNow().DateTime)
            {
                services.Desktop.Notify(next.Title, next.Message);
                coming.Dequeue();
            }
    }
}

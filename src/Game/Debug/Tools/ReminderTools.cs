using Quendrix.Game.Notifications;

namespace Quendrix.Game.Debug.Tools;

/// <summary>What the manager will be reminded of, and reminders to try.</summary>
internal sealed class ReminderTools : DebugTool
{
    public override string Name => "Reminders";

    public override IEnumerable<(string Name, Action Run)> Actions =>
    [
        ("What is coming?", static () => Say(Describe())),
        ("One in 10 seconds", static () => Remind(10)),
        ("One in 2 minutes", static () => Remind(120)),
        ("One in 5 minutes", static () => Remind(300)),
        ("Cancel all", Cancel),
    ];

    private static LocalNotificationManager Reminders => LocalNotificationManager.Instance;

    private static string Describe() => Reminders.Coming.Count == 0 ? "Nothing." : string.Join('\n',
        Reminders.Coming.Select(static reminder => $"{reminder.time:ddd d MMM HH:mm}  {reminder.notifiedType}: {reminder.Message}"));

    private static void Remind(int seconds)
    {
        Reminders.ScheduleTestMessage(TimeSpan.FromSeconds(seconds), "Test Notify", $"This is {seconds} sec test.");
        Say("It comes. Minimise the game to see it on the desktop.");
    }

    private static void Cancel()
    {
        Reminders.CancelAllScheduledLocalNotifications();
        Say("Nothing is planned until the server's next answer.");
    }
}

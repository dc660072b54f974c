namespace Quendrix.Game.Notifications;

/// <summary>The reminders of one type, by their ids.</summary>
public sealed class ScheduledNotificationsContianer
{
    public LocalNotificationType type;
    public Dictionary<int, ScheduledNotification> scheduledNotificationsLookup = [];
}

namespace Quendrix.Game.Notifications;

/// <summary>All reminders to come of one manager, as they are kept in a file. A type without any has no place in it.</summary>
public sealed class LocalNotificationMainSaveData
{
    public Guid userID;
    public Dictionary<LocalNotificationType, ScheduledNotificationsContianer> scheduledTypesLookup = [];

    public bool IsEmpty => scheduledTypesLookup.Count == 0;

    /// <summary>The earliest first.</summary>
    public IReadOnlyList<ScheduledNotification> All =>
        [
            .. scheduledTypesLookup.Values.SelectMany(static container => container.scheduledNotificationsLookup.Values)
                .OrderBy(static reminder => reminder.time),
        ];

    /// <summary>False when a damaged file left gaps.</summary>
    public bool IsWhole => scheduledTypesLookup is not null && scheduledTypesLookup.Values.All(static container =>
        container?.scheduledNotificationsLookup is { } reminders && reminders.Values.All(static reminder => reminder?.customInfos is not null));

    public void Add(ScheduledNotification reminder)
    {
        reminder.id = All.Select(static known => known.id).DefaultIfEmpty().Max() + 1;
        if (!scheduledTypesLookup.TryGetValue(reminder.notifiedType, out var container))
            scheduledTypesLookup[reminder.notifiedType] = container = new ScheduledNotificationsContianer { type = reminder.notifiedType };
        container.scheduledNotificationsLookup[reminder.id] = reminder;
    }

    public void Remove(ScheduledNotification reminder)
    {
        if (!scheduledTypesLookup.TryGetValue(reminder.notifiedType, out var container)) return;
        container.scheduledNotificationsLookup.Remove(reminder.id);
        if (container.scheduledNotificationsLookup.Count == 0) scheduledTypesLookup.Remove(reminder.notifiedType);
    }
}

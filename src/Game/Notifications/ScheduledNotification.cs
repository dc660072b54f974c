namespace Quendrix.Game.Notifications;

/// <summary>A reminder to come, as it is kept in a file, under these names.</summary>
public sealed class ScheduledNotification
{
    private const string TitleKey = "MessageTitle";
    private const string MessageKey = "Message";

    public int id;

    /// <summary>Where the player lives.</summary>
    public DateTime time;
    public LocalNotificationType notifiedType;
    public string? tag;

    /// <summary>What it says, and what it is about: a match, a player, a building.</summary>
    public Dictionary<string, string> customInfos = [];

    public string Title => customInfos.GetValueOrDefault(TitleKey, "");

    public string Message => customInfos.GetValueOrDefault(MessageKey, "");

    public static ScheduledNotification Of(LocalNotificationType type, DateTime time, Occasion occasion)
    {
        var made = new ScheduledNotification { notifiedType = type, time = time };
        (made.customInfos[TitleKey], made.customInfos[MessageKey]) = (occasion.Title, occasion.Message);
        if (occasion.About is var (key, value)) made.customInfos[key] = value;
        return made;
    }

    /// <summary>It says the same within the same minute. Seconds differ each time it is worked out.</summary>
    public bool IsLike(ScheduledNotification other) =>
        notifiedType == other.notifiedType && Math.Abs((time - other.time).TotalSeconds) < 30 && customInfos.OrderBy(Key)
            .SequenceEqual(other.customInfos.OrderBy(Key));

    private static string Key(KeyValuePair<string, string> info) => info.Key;
}

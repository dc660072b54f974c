using Quendrix.Engine;
using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Core;

/// <summary>How long something takes, and when something was said.</summary>
public static class TimeFormat
{
    private static DateTime Today => Stage.Current.Time.GetLocalNow().Date;

    public static string GetDdTime(TimeSpan time) => time.Days < 1 ? "" : $"{time.Days}d";

    public static string GetHhMmSsTime(TimeSpan time) => time switch
    {
        { Hours: >= 1 } => $"{time.Hours}h {time.Minutes}m",
        { Minutes: >= 1 } => $"{time.Minutes}m {time.Seconds}s",
        _ => $"{time.Seconds}s",
    };

    public static string ToShowShortTime(TimeSpan time) => time.Days < 1 ? GetHhMmSsTime(time) : GetDdTime(time);

    /// <summary>The days on a line of their own.</summary>
    public static string ToShowLongTime(TimeSpan time) => $"{GetDdTime(time)}\r\n{GetHhMmSsTime(time)}".Trim();

    public static string ToShowTime(TimeSpan time) => time switch
    {
        { Days: >= 1 } => $"{time.Days}d {time.Hours}h {time.Minutes}m {time.Seconds}s",
        { Hours: >= 1 } => $"{time.Hours}h {time.Minutes}m {time.Seconds}s",
        { Minutes: >= 1 } => $"{time.Minutes}m {time.Seconds}s",
        _ => $"{time.Seconds}s",
    };

    public static string ToShowTime_dhm(TimeSpan time) => $"{time.Days}d {time.Hours}h {time.Minutes}m";

    /// <summary>The day of a chat message, given in local time.</summary>
    public static string GetChatDateTime(DateTime dateTime) =>
        dateTime.Date == Today ? LocalizationManager.Instance.GetText("Today") : GetEarlierDay(dateTime);

    /// <summary>The day of a friend's message, given in local time, or the time when it's from today.</summary>
    public static string GetFriendChatNodeDateTime(DateTime dateTime) =>
        dateTime.Date == Today ? $"{dateTime:hh:mm tt}" : GetEarlierDay(dateTime);

    private static string GetEarlierDay(DateTime dateTime)
    {
        if (dateTime.Date == Today.AddDays(-1)) return LocalizationManager.Instance.GetText("Yesterday");
        return dateTime.Year == Today.Year ? $"{dateTime:dd/MM}" : $"{dateTime:d}";
    }
}

using System.Globalization;
using Quendrix.Engine;
using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Core;

/// <summary>How long something takes, and when something is or was: always as in the language of the game.</summary>
public static class TimeFormat
{
    private static CultureInfo Culture => CultureInfo.GetCultureInfo(LocalizationManager.Instance.CurrentLanguage.Culture);

    private static DateTime Today => Stage.Current.Time.GetLocalNow().Date;

    /// <summary>A time of the server's, where the player is.</summary>
    public static DateTime ToLocal(DateTime time) =>
        TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(time, DateTimeKind.Utc), Stage.Current.Time.LocalTimeZone);

    public static string GetDdTime(TimeSpan time) => time.Days < 1 ? "" : Days(time);

    public static string GetHhMmSsTime(TimeSpan time) => time switch
    {
        { Hours: >= 1 } => $"{Hours(time)} {Minutes(time)}",
        { Minutes: >= 1 } => $"{Minutes(time)} {Seconds(time)}",
        _ => Seconds(time),
    };

    public static string ToShowShortTime(TimeSpan time) => time.Days < 1 ? GetHhMmSsTime(time) : GetDdTime(time);

    /// <summary>The largest unit alone, where there is little room.</summary>
    public static string ToShowRoughTime(TimeSpan time) => time switch
    {
        { Days: >= 1 } => Days(time),
        { Hours: >= 1 } => Hours(time),
        { Minutes: >= 1 } => Minutes(time),
        _ => Seconds(time),
    };

    /// <summary>The days on a line of their own.</summary>
    public static string ToShowLongTime(TimeSpan time) => $"{GetDdTime(time)}\r\n{GetHhMmSsTime(time)}".Trim();

    public static string ToShowTime(TimeSpan time) => time switch
    {
        { Days: >= 1 } => $"{Days(time)} {Hours(time)} {Minutes(time)} {Seconds(time)}",
        { Hours: >= 1 } => $"{Hours(time)} {Minutes(time)} {Seconds(time)}",
        { Minutes: >= 1 } => $"{Minutes(time)} {Seconds(time)}",
        _ => Seconds(time),
    };

    public static string ToShowTime_dhm(TimeSpan time) => $"{Days(time)} {Hours(time)} {Minutes(time)}";

    /// <summary>The day of the week and the date, in the player's language.</summary>
    public static string GetDay(DateTime day) => day.ToString("ddd, d/M", Culture);

    public static string GetWeekday(DateTime day) => day.ToString("dddd", Culture);

    /// <summary>Day, month and year.</summary>
    public static string GetDate(DateTime day) => day.ToString("d", Culture);

    public static string GetTime(DateTime time) => time.ToString("t", Culture);

    /// <summary>The day of a chat message, given in local time.</summary>
    public static string GetChatDateTime(DateTime dateTime) =>
        dateTime.Date == Today ? LocalizationManager.Instance.GetText("Today") : GetEarlierDay(dateTime);

    /// <summary>The day of a friend's message, given in local time, or the time when it's from today.</summary>
    public static string GetFriendChatNodeDateTime(DateTime dateTime) =>
        dateTime.Date == Today ? GetTime(dateTime) : GetEarlierDay(dateTime);

    private static string Days(TimeSpan time) => Localize("duration_days", time.Days);

    private static string Hours(TimeSpan time) => Localize("duration_hours", time.Hours);

    private static string Minutes(TimeSpan time) => Localize("duration_minutes", time.Minutes);

    private static string Seconds(TimeSpan time) => Localize("duration_seconds", time.Seconds);

    private static string GetEarlierDay(DateTime dateTime)
    {
        if (dateTime.Date == Today.AddDays(-1)) return LocalizationManager.Instance.GetText("Yesterday");
        return dateTime.Year == Today.Year ? dateTime.ToString("dd/MM", Culture) : GetDate(dateTime);
    }
}

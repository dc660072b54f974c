namespace Quendrix.Game.Core;

public static class DateTimeExtension
{
    /// <summary>Day and month, as in "5/3".</summary>
    public static string FormatToDateLocale(this DateTime dateTime) => $"{dateTime.Day}/{dateTime.Month}";

    public static string FormatToTimeLocale(this DateTime dateTime) => TimeFormat.GetTime(dateTime);

    public static bool EqualsUpToSeconds(this DateTime dateTime, DateTime other) =>
        dateTime.Ticks / TimeSpan.TicksPerSecond == other.Ticks / TimeSpan.TicksPerSecond;
}

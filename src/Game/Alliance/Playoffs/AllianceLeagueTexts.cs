using System.Globalization;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance.Playoffs;

internal static class AllianceLeagueTexts
{
    private static readonly TimeSpan LastHour = TimeSpan.FromHours(1);

    /// <summary>With its sign, also where there is none.</summary>
    public static string GetDisplayNRRString(float rate) => (float.IsFinite(rate) ? MathF.Round(rate, 2) : 0) switch
    {
        > 0 and var value => "+" + Format(value),
        0 => "±" + Format(0),
        var value => Format(value),
    };

    /// <summary>The day, unless it is today, and the time, both where the manager is; in the last hour the minutes that are left.</summary>
    public static string When(DateTime time)
    {
        var left = time - DataManager.Instance.ServerTime;
        if (left > TimeSpan.Zero && left <= LastHour)
            return Localize("mins_left", left.Minutes > 0 || left == LastHour ? $"{(int)left.TotalMinutes}" : "<1");
        var (local, today) = (time.ToLocalTime(), DataManager.Instance.ServerTime.ToLocalTime().Date);
        return local.Date == today ? Localize("al_today_at", local.FormatToTimeLocale()) : $"{local.FormatToDateLocale()} {local.FormatToTimeLocale()}";
    }

    /// <summary>Days, hours and minutes; none when it is past.</summary>
    public static string CountDown(string key, DateTime end)
    {
        var left = end - DataManager.Instance.ServerTime;
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        return Localize(key, left.Days, left.Hours, left.Minutes);
    }

    private static string Format(float value) => value.ToString("0.00", CultureInfo.InvariantCulture);
}

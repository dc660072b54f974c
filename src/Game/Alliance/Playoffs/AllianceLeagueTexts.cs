using System.Globalization;
using Quendrix.Game.Core;

namespace Quendrix.Game.Alliance.Playoffs;

internal static class AllianceLeagueTexts
{
    /// <summary>With its sign, also where there is none.</summary>
    public static string GetDisplayNRRString(float rate) => (float.IsFinite(rate) ? MathF.Round(rate, 2) : 0) switch
    {
        > 0 and var value => "+" + Format(value),
        0 => "±" + Format(0),
        var value => Format(value),
    };

    public static string TellRate(float rate) => Localize("al_avg_nrr", GetDisplayNRRString(rate));

    /// <summary>The day of a match, also when it is long over.</summary>
    public static string Day(DateTime time)
    {
        var day = TimeFormat.ToLocal(time).Date;
        return day == TimeFormat.ToLocal(DataManager.Instance.ServerTime).Date ? Localize("today") : TimeFormat.GetDay(day);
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

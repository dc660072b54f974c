using System.Globalization;

namespace Quendrix.Game.Ground;

/// <summary>How long something still takes, as a clock.</summary>
internal static class CountDown
{
    /// <summary>Only the parts that there are, as in "1d 12h". A minute that has begun counts.</summary>
    public static string Describe(TimeSpan time)
    {
        time = TimeSpan.FromMinutes(Math.Ceiling(time.TotalMinutes));
        (string Unit, int Count)[] parts = [("duration_days", time.Days), ("duration_hours", time.Hours), ("duration_minutes", time.Minutes)];
        return string.Join(' ', parts.Where(static part => part.Count > 0).Select(static part => Localize(part.Unit, part.Count)));
    }

    /// <summary>Never less than nothing.</summary>
    public static string Write(TimeSpan left)
    {
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        var clock = left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
        return left.Days > 0 ? $"{Localize("duration_days", left.Days)} {clock}" : clock;
    }
}

using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Videos;

/// <summary>Remembers on this machine how many videos of a kind were watched in a day.</summary>
internal sealed record VideosOfDay(string DayKey, string CountKey)
{
    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public int CountOn(DateTime day) => Preferences.GetText(DayKey) == NameOf(day) ? Preferences.GetNumber(CountKey) : 0;

    public void AddOn(DateTime day)
    {
        Preferences.Set(CountKey, CountOn(day) + 1);
        Preferences.Set(DayKey, NameOf(day));
    }

    private static string NameOf(DateTime day) => day.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
}

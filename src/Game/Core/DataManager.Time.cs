using Quendrix.Engine;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Core;

partial class DataManager
{
    private DateTime lastServerTimeStamp;
    private TimeSpan serverTimeDiff;

    /// <summary>
    /// The server's clock in UTC. All countdowns, locks and days follow it, so a wrong clock on this machine doesn't matter.
    /// </summary>
    public DateTime ServerTime => DeviceTime + serverTimeDiff;

    /// <summary>Until one minute after the first midnight (UTC) after the login; negative from then on.</summary>
    public TimeSpan TimeUntilEndOfDay => lastServerTimeStamp.Date.AddDays(1).AddMinutes(1) - ServerTime;

    private static DateTime DeviceTime => Stage.Current.Time.GetUtcNow().UtcDateTime;

    public void SetServerTime(DateTime time)
    {
        lastServerTimeStamp = time.ToUniversalTime();
        serverTimeDiff = lastServerTimeStamp - DeviceTime;
        Log.Info($"set server time : {time:O}");
    }

    /// <summary>A match as it stands now.</summary>
    public MatchClock ClockOf(MatchData match) => new(match.Time, ServerTime, LiveMatchSettings);
}

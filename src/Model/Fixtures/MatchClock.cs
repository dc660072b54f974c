using Quendrix.Model.Live;

namespace Quendrix.Model.Fixtures;

/// <summary>A match seen from a moment: locked, live or over. All times are UTC.</summary>
public readonly record struct MatchClock(DateTime Time, DateTime CurrentTime, LiveMatchConfig Config)
{
    /// <summary>From here on neither squad can be changed.</summary>
    public DateTime LockedTime => Time.AddMinutes(-Config.DisableRequestBeforeMatchStartInMinute);

    public DateTime EndTime => Time.AddMinutes(Config.MatchDurationInMinute);

    /// <summary>Negative once it has begun.</summary>
    public TimeSpan TimeUntilMatch => Time - CurrentTime;

    /// <summary>Negative once it is over.</summary>
    public TimeSpan RemainingLiveTime => TimeUntilMatch + TimeSpan.FromMinutes(Config.MatchDurationInMinute);

    /// <summary>From the first to the last moment, both included.</summary>
    public bool IsLive => TimeUntilMatch <= TimeSpan.Zero && RemainingLiveTime >= TimeSpan.Zero;

    public bool MatchLocked => TimeUntilMatch <= TimeSpan.FromMinutes(Config.DisableRequestBeforeMatchStartInMinute);

    public bool MatchEnded => RemainingLiveTime <= TimeSpan.Zero;
}

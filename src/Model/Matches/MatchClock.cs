using Quendrix.Model.Configuration;

namespace Quendrix.Model.Matches;

/// <summary>A match seen from a moment: locked, live or over. All times are UTC.</summary>
public readonly record struct MatchClock(DateTime Time, DateTime CurrentTime, LiveMatchConfig Config)
{
    /// <summary>From here on neither squad can be changed.</summary>
    public DateTime LockedTime => Time.AddMinutes(-Config.DisableRequestBeforeMatchStartInMinute);

    public DateTime EndTime => Time.AddMinutes(Config.MatchDurationInMinute);

    /// <summary>Negative once it has begun.</summary>
    public TimeSpan TimeUntilMatch => Time - CurrentTime;

    /// <summary>Negative once it is over.</summary>
    public TimeSpan RemainingLiveTime => EndTime - CurrentTime;

    /// <summary>From the first to the last moment, both included.</summary>
    public bool IsLive => CurrentTime >= Time && CurrentTime <= EndTime;

    public bool MatchLocked => CurrentTime >= LockedTime;

    public bool MatchEnded => CurrentTime >= EndTime;
}

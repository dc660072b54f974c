using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Where the world is with its alliance leagues. There is one.</summary>
[Kind("LeagueCalendar")]
public sealed class LeagueCalendar
{
    /// <summary>When the next thing happens.</summary>
    public DateTime Next { get; set; }

    /// <summary>Of this week.</summary>
    public List<Guid> Leagues { get; set; } = [];

    /// <summary>Last week's can still be looked at.</summary>
    public List<Guid> LastLeagues { get; set; } = [];
}

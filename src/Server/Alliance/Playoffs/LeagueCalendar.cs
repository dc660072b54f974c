using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>Where the world is with its alliance leagues. There is one.</summary>
[Kind("LeagueCalendar")]
public sealed class LeagueCalendar
{
    /// <summary>When the next thing happens.</summary>
    public DateTime Next { get; set; }

    /// <summary>The last moment that was reached.</summary>
    public DateTime Reached { get; set; }

    /// <summary>Alliances that were drawn together then, and still have to be made a league.</summary>
    public List<List<Guid>> Drawn { get; set; } = [];

    /// <summary>Leagues that still have to do what is due at that moment.</summary>
    public List<Guid> Waiting { get; set; } = [];

    /// <summary>Of this week.</summary>
    public List<Guid> Leagues { get; set; } = [];

    /// <summary>Last week's can still be looked at.</summary>
    public List<Guid> LastLeagues { get; set; } = [];
}

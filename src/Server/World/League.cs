using Quendrix.Model.Fixtures;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>One season of one league. Its matches are the <see cref="Schedule"/> of the same id.</summary>
[Kind("League")]
public sealed class League
{
    /// <summary>Everybody meets everybody twice, which takes 26 days; the rest is for the table to settle.</summary>
    public const int Days = 28;
    public const int Size = 14;

    public Guid ID { get; set; }

    /// <summary>From 1.</summary>
    public int Level { get; set; }
    public DateTime Start { get; set; }
    public DateTime End { get; set; }

    /// <summary>The time of day of all matches but the first.</summary>
    public TimeSpan KickOff { get; set; }
    public List<Guid> Clubs { get; set; } = [];

    /// <summary>Those of them that the computer runs. A manager may take their place.</summary>
    public List<Guid> Bots { get; set; } = [];

    public bool IsRunning(DateTime now) => now < End;

    /// <summary>Seasons take a moment to end, and the next one to start.</summary>
    public LeagueStatus GetStatus(DateTime now) => (now - End) switch
    {
        var late when late >= -Balance.Leagues.TimeToEnd && late < TimeSpan.Zero => LeagueStatus.LeagueEnding,
        var late when late >= TimeSpan.Zero && late < Balance.Leagues.TimeToStart => LeagueStatus.LeagueStarting,
        _ => LeagueStatus.LeagueReady,
    };
}

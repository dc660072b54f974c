using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

/// <summary>Something that happened on a ball. Members that don't belong to its kind are empty.</summary>
public sealed record LiveActionData(Event EventID)
{
    /// <summary>The player or club that it is about.</summary>
    public Guid Actor { get; init; }
    public Guid Bowler { get; init; }

    /// <summary>Who is credited with a dismissal: catcher, thrower, keeper or bowler.</summary>
    public Guid OutMaker { get; init; }

    /// <summary>Who caught the ball on the ground.</summary>
    public Guid Catcher { get; init; }

    /// <summary>The substitute who comes for the actor.</summary>
    public Guid PlayerIn { get; init; }

    /// <summary>An extra, or runs off the bat; with a run out those that were completed.</summary>
    public int Runs { get; init; }

    /// <summary>A milestone of the batsman: "{thirty}", "{fifty}" or "{century}"; else empty.</summary>
    public string Achieved { get; init; } = "";

    /// <summary>One of the five dismissals.</summary>
    public bool IsOut => EventID is >= Event.BATSMAN_OUT_STUMPED and <= Event.BATSMAN_OUT_LBW;

    public bool IsInjury => EventID is >= Event.FIELDER_INJURIES and <= Event.WICKETKEEPER_INJURIES;
}

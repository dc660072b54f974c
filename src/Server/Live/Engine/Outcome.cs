namespace Quendrix.Server.Live.Engine;

/// <summary>What a delivery came to.</summary>
public enum Outcome
{
    /// <summary>The bat didn't touch it, and nothing else happened.</summary>
    Missed,

    /// <summary>Somebody stopped it, after up to three runs.</summary>
    Fielded,
    Four,
    Six,
    Bowled,
    LegBefore,
    Stumped,
    Caught,
    RunOut,

    /// <summary>A run, and the ball is bowled again.</summary>
    Wide,

    /// <summary>A run, and the ball is bowled again.</summary>
    NoBall,
}

using Quendrix.Model.Players;

namespace Quendrix.Model.Live;

/// <summary>What a batsman or bowler on the field has done so far.</summary>
public sealed record LivePlayerScore(PlayerData Player)
{
    public int Runs { get; init; }

    /// <summary>Faced.</summary>
    public int Balls { get; init; }

    /// <summary>As a batsman.</summary>
    public bool IsOut { get; init; }
    public int Wickets { get; init; }

    /// <summary>Conceded, with extras.</summary>
    public int RunsLost { get; init; }
}

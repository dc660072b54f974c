namespace Quendrix.Model.Live;

/// <summary>The score at one moment.</summary>
/// <param name="Inning">1 or 2.</param>
public sealed record LiveMatchScore(int Inning, LiveSideScore Batting, LiveSideScore Bowling)
{
    public bool HostsBat { get; init; }

    /// <summary>The one who faces the ball; null before the first.</summary>
    public LivePlayerScore? BatsmanA { get; init; }
    public LivePlayerScore? BatsmanB { get; init; }
    public LivePlayerScore? Bowler { get; init; }

    /// <summary>What the second side to bat has to reach; null before it bats.</summary>
    public int? Target => Inning == 1 ? null : Bowling.Runs + 1;
}

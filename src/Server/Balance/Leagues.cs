namespace Quendrix.Server.Balance;

/// <summary>What a season's table decides.</summary>
public static class Leagues
{
    public const int PointsForWin = 2;

    /// <summary>How long before midnight a season ends, and the next one begins after it. Meanwhile clubs are in no league.</summary>
    public static readonly TimeSpan TimeToEnd = TimeSpan.FromMinutes(5), TimeToStart = TimeSpan.FromMinutes(5);

    /// <summary>So many clubs of the computer's there are at least.</summary>
    public const int Neighbours = 220;

    public static int HighestLevel => Money.BaseMoneyPerLeagueLevel.Count;
}

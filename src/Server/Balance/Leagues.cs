namespace Quendrix.Server.Balance;

/// <summary>What a season's table decides.</summary>
public static class Leagues
{
    public const int PointsForWin = 2;

    /// <summary>How long before midnight a season ends, and the next one begins after it. Meanwhile clubs are in no league.</summary>
    public static readonly TimeSpan TimeToEnd = TimeSpan.FromMinutes(5), TimeToStart = TimeSpan.FromMinutes(5);

    /// <summary>The first three go up, the last three down.</summary>
    private const int Movers = 3;

    private static int HighestLevel => Money.BaseMoneyPerLeagueLevel.Count;

    /// <param name="place">From 1.</param>
    public static int GetNextLevel(int level, int place, int clubs)
    {
        if (place <= Movers) return Math.Min(level + 1, HighestLevel);
        return place > clubs - Movers ? Math.Max(level - 1, 1) : level;
    }
}

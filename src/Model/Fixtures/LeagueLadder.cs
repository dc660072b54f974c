namespace Quendrix.Model.Fixtures;

/// <summary>Where clubs play after a season.</summary>
public static class LeagueLadder
{
    /// <summary>The first three go up, the last three down.</summary>
    public const int Movers = 3;

    /// <param name="place">From 1.</param>
    /// <param name="highest">The level above which there is none.</param>
    public static int GetNextLevel(int level, int place, int clubs, int highest)
    {
        if (place <= Movers) return Math.Min(level + 1, highest);
        return place > clubs - Movers ? Math.Max(level - 1, 1) : level;
    }
}

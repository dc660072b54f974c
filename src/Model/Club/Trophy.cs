namespace Quendrix.Model.Club;

/// <summary>A place that a club has won in one kind of competition, and how often.</summary>
public sealed class Trophy
{
    public TrophyKind Kind { get; set; }
    public int Place { get; set; }
    public int Count { get; set; }

    /// <summary>Of the highest league in which it was won; 0 for cups.</summary>
    public int Level { get; set; }

    /// <summary>The last time.</summary>
    public DateTime Won { get; set; }
}

namespace Quendrix.Model.Fixtures;

/// <summary>What a club has collected in a competition for points.</summary>
public sealed class ClubPoints
{
    /// <summary>Matches played.</summary>
    public int MP { get; set; }

    /// <summary>Wins.</summary>
    public int W { get; set; }

    /// <summary>Losses.</summary>
    public int L { get; set; }

    /// <summary>Points.</summary>
    public int P { get; set; }
    public int Run { get; set; }
    public int DailyWins { get; set; }
}

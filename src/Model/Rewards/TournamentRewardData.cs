namespace Quendrix.Model.Rewards;

/// <summary>What a finished league season earned the club.</summary>
public sealed class TournamentRewardData
{
    public int Place { get; set; }

    /// <summary>Of the league in which the manager last knew his club; 0 in records of before.</summary>
    public int Level { get; set; }
    public int TokenPrice { get; set; }
    public decimal CashPrice { get; set; }
}

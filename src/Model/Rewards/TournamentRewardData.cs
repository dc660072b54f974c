namespace Quendrix.Model.Rewards;

/// <summary>What a finished league season earned the club.</summary>
public sealed class TournamentRewardData
{
    public int Place { get; set; }
    public int TokenPrice { get; set; }
    public decimal CashPrice { get; set; }
}

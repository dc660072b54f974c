namespace Quendrix.Model.Rewards;

/// <summary>What the places of a league season earn.</summary>
public sealed class TournamentRewardConfig
{
    public double BaseCash { get; set; }

    /// <summary>Place to its share of the cash.</summary>
    public Dictionary<int, double> Cash { get; set; } = [];

    /// <summary>Place to its tokens.</summary>
    public Dictionary<int, int> Token { get; set; } = [];

    public double GetCash(int place, double baseMoney) => BaseCash * Cash.GetValueOrDefault(place) * baseMoney;
}

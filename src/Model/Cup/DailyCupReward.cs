using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Cup;

/// <summary>One reward of the board for cup wins of the day.</summary>
public sealed record DailyCupReward
{
    public Guid id { get; set; }
    public CupRewardType RewardType { get; set; }
    public DateTime ValidDate { get; set; }
    public int CurrentWin { get; set; }
    public int WinsNeeded { get; set; }
    public int Tokens { get; set; }

    /// <summary>Rest packs.</summary>
    public int EnergyCards { get; set; }
    public int MoraleCards { get; set; }
    public int HealthCards { get; set; }
    public int Cash { get; set; }

    [JsonIgnore]
    public Goods Goods =>
        new() { Cash = Cash, Tokens = Tokens, RestPacks = EnergyCards, HealthPacks = HealthCards, MoralePacks = MoraleCards };
}

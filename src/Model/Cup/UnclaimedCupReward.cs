using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Cup;

/// <summary>The result of a finished cup that the club hasn't collected yet.</summary>
public sealed class UnclaimedCupReward
{
    public Guid RewardId { get; set; }
    public DateTime AddedTime { get; set; }

    /// <summary>Offered from this server time on.</summary>
    public DateTime ClaimTime { get; set; }
    public string CupName { get; set; } = "";
    public int Place { get; set; }
    public int Cash { get; set; }
    public int Tokens { get; set; }

    /// <summary>Rest packs.</summary>
    public int EnergyCards { get; set; }
    public int HealthCards { get; set; }
    public int MoraleCards { get; set; }

    /// <summary>How many places are paid.</summary>
    public int NumPayout { get; set; }

    [JsonIgnore]
    public Goods Goods =>
        new() { Cash = Cash, Tokens = Tokens, RestPacks = EnergyCards, HealthPacks = HealthCards, MoralePacks = MoraleCards };
}

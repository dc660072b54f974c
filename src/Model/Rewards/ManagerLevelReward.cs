using Newtonsoft.Json;

namespace Quendrix.Model.Rewards;

/// <summary>What reaching a level has brought, or will.</summary>
public sealed class ManagerLevelReward
{
    public Guid RewardId { get; set; }
    public DateTime AddedTime { get; set; }

    /// <summary>The default date until then.</summary>
    public DateTime ClaimTime { get; set; }
    public int Xp { get; set; }
    public int HealthPack { get; set; }
    public int MoralePack { get; set; }
    public double Cash { get; set; }
    public int RestPack { get; set; }
    public int Token { get; set; }

    [JsonIgnore]
    public bool IsClaimed => ClaimTime != default;

    [JsonIgnore]
    public Goods Goods =>
        new() { Tokens = Token, HealthPacks = HealthPack, RestPacks = RestPack, MoralePacks = MoralePack, Cash = (decimal)Cash, Xp = Xp };

    public static ManagerLevelReward Of(Goods goods) => new()
    {
        Token = goods.Tokens, HealthPack = goods.HealthPacks, RestPack = goods.RestPacks, MoralePack = goods.MoralePacks, Cash = (double)goods.Cash,
        Xp = goods.Xp,
    };

    /// <summary>Experience isn't among the things that a club has.</summary>
    public Dictionary<string, double> GetInAppItemData() => (Goods with { Xp = 0 }).ToRewards();
}

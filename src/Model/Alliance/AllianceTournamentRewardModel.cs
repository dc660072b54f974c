using Newtonsoft.Json;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Alliance;

/// <summary>What the alliance league has brought one member.</summary>
public sealed class AllianceTournamentRewardModel
{
    public bool HasRewardToClaim { get; set; }
    public int MoralePack { get; set; }
    public int RestPack { get; set; }
    public int HealthPack { get; set; }
    public int Token { get; set; }

    [JsonIgnore]
    public Goods Goods => new() { MoralePacks = MoralePack, RestPacks = RestPack, HealthPacks = HealthPack, Tokens = Token };

    /// <summary>What isn't claimed yet stays.</summary>
    public void Add(AllianceRewardPlaces prize)
    {
        HasRewardToClaim = true;
        MoralePack += prize.moralePacks;
        RestPack += prize.restPacks;
        HealthPack += prize.healthPacks;
        Token += prize.goldBars;
    }

    public void ClearRewardToClaim() => (HasRewardToClaim, MoralePack, RestPack, HealthPack, Token) = (false, 0, 0, 0, 0);
}

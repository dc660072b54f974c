using Newtonsoft.Json;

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
    public bool HasReward => MoralePack > 0 || RestPack > 0 || HealthPack > 0 || Token > 0;

    public void ClearRewardToClaim() => (HasRewardToClaim, MoralePack, RestPack, HealthPack, Token) = (false, 0, 0, 0, 0);
}

using Newtonsoft.Json;

namespace Quendrix.Model.Rewards;

/// <summary>A task of the assistant's, as the manager stands with it.</summary>
public sealed class ManagerLevelActivityItem
{
    public AssistantActivityType Type { get; set; }
    public AssistantActivity.ResetType Reset { get; set; }

    /// <summary>Names the building or the level that is wanted; see <see cref="ManagerLevelUtils"/>.</summary>
    public string Desc { get; set; } = "";
    public int Num { get; set; }
    public int RequiredNum { get; set; }
    public Dictionary<string, double> Reward { get; set; } = [];

    /// <summary>What to claim it by.</summary>
    public Guid RewardId { get; set; }
    public bool ClaimedReward { get; set; }

    /// <summary>It was done on a day or in a week that is over, and its reward still waits.</summary>
    public bool IsOld { get; set; }

    [JsonIgnore]
    public bool IsDone => Num >= RequiredNum;

    [JsonIgnore]
    public bool IsClaimable => IsDone && !ClaimedReward;
}

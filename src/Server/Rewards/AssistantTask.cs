using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Finance;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;

namespace Quendrix.Server.Rewards;

/// <summary>What the assistant has asked one manager to do.</summary>
public sealed class AssistantTask
{
    public AssistantActivityType Type { get; set; }

    /// <summary>By which its reward is claimed.</summary>
    public Guid ID { get; set; }
    public int Num { get; set; }
    public bool IsClaimed { get; set; }

    /// <summary>Its day or week is over, but the reward waits.</summary>
    public bool IsOld { get; set; }

    /// <summary>More than one when others of its kind still waited as this one was done.</summary>
    public int Rewards { get; set; } = 1;

    /// <summary>The building that was upgraded, if the task is about one.</summary>
    public FacilityType Facility { get; set; }

    /// <summary>The level that the building or the manager has reached, if the task is about one.</summary>
    public int Level { get; set; }

    [JsonIgnore]
    public AssistantActivity Activity => Balance.Assistant.Activities[Type];

    [JsonIgnore]
    public bool IsDone => Num >= Activity.Num;

    [JsonIgnore]
    public bool IsClaimable => IsDone && !IsClaimed;

    internal Goods GetReward(ClubData club)
    {
        var baseMoney = (decimal)Balance.Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(club.ClubLevel);
        return (Activity.Reward with { Cash = Math.Round(Activity.Reward.Cash * baseMoney) }) * Rewards;
    }
}

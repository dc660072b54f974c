namespace Quendrix.Model.Rewards;

/// <summary>An assistant task that moved on. With a reward id its reward can be claimed.</summary>
public sealed class ManagerLevelProgressResult
{
    public Guid rewardId { get; set; }
    public Dictionary<string, double> reward { get; set; } = [];
}

namespace Quendrix.Model.Alliance;

public sealed class AllianceSponsorConfig
{
    public Dictionary<string, AllianceSponsorRewardConfig> SponsorReward { get; set; } = [];
    public Dictionary<string, double> MaxReward { get; set; } = [];
}

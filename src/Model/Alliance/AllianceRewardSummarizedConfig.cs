namespace Quendrix.Model.Alliance;

/// <summary>What the places and trophies of the alliance league earn.</summary>
public sealed class AllianceRewardSummarizedConfig
{
    public AllianceRewardSummarizedConfig(AllianceRewardConfig config)
    {
        trophyRewardConfig = new AllianceTrophyRewardConfig
        {
            GoldBarPerOrangeTrophy = config.TournamentSpecialReward.GetValueOrDefault("OrangeTrophy"),
            GoldBarPerPurpleTrophy = config.TournamentSpecialReward.GetValueOrDefault("PurpleTrophy"),
        };
        foreach (var (place, items) in config.TournamentReward) AllianceRewardPlaces.Add(place, new AllianceRewardPlaces(items));
    }

    public OrderedDictionary<int, AllianceRewardPlaces> AllianceRewardPlaces { get; } = [];

    public AllianceTrophyRewardConfig trophyRewardConfig { get; }
}

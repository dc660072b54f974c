namespace Quendrix.Model.Alliance;

/// <summary>The rewards of the alliance league as the server tells them; the game keeps their summary.</summary>
public sealed class AllianceRewardConfig
{
    /// <summary>Place to amounts by item: "Token", "HealthPacks", "RestPacks", "MoralePacks" and "Fund".</summary>
    public OrderedDictionary<int, Dictionary<string, int>> TournamentReward { get; set; } = [];

    /// <summary>Tokens for an "OrangeTrophy" and a "PurpleTrophy".</summary>
    public Dictionary<string, int> TournamentSpecialReward { get; set; } = [];
}

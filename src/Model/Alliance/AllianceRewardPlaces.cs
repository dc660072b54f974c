namespace Quendrix.Model.Alliance;

/// <summary>What one place of the alliance league earns each member.</summary>
public struct AllianceRewardPlaces(IReadOnlyDictionary<string, int> items)
{
    /// <summary>Tokens.</summary>
    public int goldBars = items.GetValueOrDefault("Token");
    public int healthPacks = items.GetValueOrDefault("HealthPacks");
    public int restPacks = items.GetValueOrDefault("RestPacks");
    public int moralePacks = items.GetValueOrDefault("MoralePacks");

    /// <summary>For the alliance.</summary>
    public int fund = items.GetValueOrDefault("Fund");
}

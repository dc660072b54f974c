using Quendrix.Model.Rewards;

namespace Quendrix.Server.Balance;

/// <summary>What a new manager begins with. Enough for a first building, two or three players, and a team in high spirits.</summary>
public static class Start
{
    /// <summary>Bots have 25 players. A manager begins with fewer, so that there is room to buy some.</summary>
    public const int Players = 20;

    public static readonly InAppItemCounts Items = new()
    {
        Cash = 3000,
        Token = 60,
        HealthPacks = 5,
        MoralePacks = 15,
        RecoveryPacks = 20,
    };

    public const int ConstructionPlans = 3;
}

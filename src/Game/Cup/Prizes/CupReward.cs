using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Prizes;

/// <summary>What cups pay, by the names of the items.</summary>
internal static class CupReward
{
    public static Dictionary<string, int> Of(UnclaimedCupReward result) =>
        List(result.Cash, result.Tokens, result.HealthCards, result.MoraleCards, result.EnergyCards);

    public static Dictionary<string, int> Of(DailyCupReward reward, int times = 1) =>
        List(reward.Cash * times, reward.Tokens * times, reward.HealthCards * times, reward.MoraleCards * times, reward.EnergyCards * times);

    private static Dictionary<string, int> List(int cash, int tokens, int health, int morale, int rest) =>
        new (string Name, int Amount)[] { ("Cash", cash), ("Token", tokens), ("HealthPack", health), ("MoralePack", morale), ("RestPack", rest) }
            .Where(static item => item.Amount > 0).ToDictionary();
}

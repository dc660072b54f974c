using Quendrix.Model.Rewards;

namespace Quendrix.Server.Balance;

/// <summary>
/// A manager who comes daily gains about 50 experience a day: a level a week at first, and one in two weeks from level 14 on. There is no
/// highest level.
/// </summary>
public static class Levels
{
    private const int FirstRange = 150, RangePerLevel = 50, LongestRange = 800;

    /// <summary>Each fifth level is a feast.</summary>
    private const int Feast = 5;

    /// <summary>The experience that leads from this level to the next.</summary>
    public static int GetRange(int level) => Math.Min(FirstRange + RangePerLevel * (level - 1), LongestRange);

    /// <summary>What reaching a level brings.</summary>
    /// <param name="baseMoney">Of the league that the club plays in.</param>
    public static Goods GetReward(int level, double baseMoney)
    {
        var goods = level % Feast == 0
            ? new Goods { Tokens = 20, Cash = 5 }
            : (level % 3) switch
            {
                0 => new Goods { Tokens = 5, Cash = 2 },
                1 => new Goods { Tokens = 5, HealthPacks = 4 },
                _ => new Goods { Tokens = 5, RestPacks = 10, MoralePacks = 2 },
            };
        return goods with { Cash = Math.Round(goods.Cash * (decimal)baseMoney) };
    }
}

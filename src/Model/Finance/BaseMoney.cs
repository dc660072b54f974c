using Quendrix.Model.Rewards;

namespace Quendrix.Model.Finance;

/// <summary>Amounts that grow with the level of the league a club plays in.</summary>
public static class BaseMoney
{
    /// <summary>Levels beyond the table earn what its last row says.</summary>
    public static double GetBaseMoneyByLevel(this OrderedDictionary<int, double> perLevel, int clubLevel)
    {
        if (perLevel.Count >= clubLevel && perLevel.TryGetValue(clubLevel, out var money)) return money;
        return perLevel.Count == 0 ? 0 : perLevel.GetAt(perLevel.Count - 1).Value;
    }

    /// <summary>What a cash item of so many multiples is worth.</summary>
    public static double GetActualCash(double baseMoney, int multiple, in InAppItemConfig items) =>
        baseMoney * multiple * items.BaseCashPerLevel;

    public static decimal GetWinBonusValue(double baseMoney, double winBonusModifier, int winBonusLevel) =>
        (decimal)(baseMoney * winBonusModifier * winBonusLevel);
}

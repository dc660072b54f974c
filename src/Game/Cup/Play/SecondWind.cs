using Quendrix.Engine;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Cup.Play;

/// <summary>After a cup match a video may bring the players' condition back. The longer there was no offer, the likelier the next one.</summary>
internal static class SecondWind
{
    public const string Placement = "CupSecondwind";

    private const int CUP_SECOND_WIND_CHANCE_STEP = 10;
    private const int CUP_SECOND_WIND_MAX_CHANCE = 100;
    private const string CUP_SECOND_WIND_CHANCE_KEY = "CupSecondWindChanceKey";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    /// <summary>Draws, and remembers that it did.</summary>
    public static bool CheckCupSecondWindChance(Random random)
    {
        var chance = Preferences.GetNumber(CUP_SECOND_WIND_CHANCE_KEY);
        var isOffered = chance > 0 && random.Next((CUP_SECOND_WIND_MAX_CHANCE - chance) / CUP_SECOND_WIND_CHANCE_STEP + 1) == 0;
        if (isOffered || chance >= CUP_SECOND_WIND_MAX_CHANCE) ResetCupSecondWindChance();
        else Preferences.Set(CUP_SECOND_WIND_CHANCE_KEY, chance + CUP_SECOND_WIND_CHANCE_STEP);
        return isOffered;
    }

    public static void ResetCupSecondWindChance() => Preferences.Set(CUP_SECOND_WIND_CHANCE_KEY, 0);
}

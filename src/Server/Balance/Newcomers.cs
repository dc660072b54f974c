namespace Quendrix.Server.Balance;

/// <summary>
/// How good and how old players are when they appear. Ability is in percent of what their league takes: most have about 50.
/// </summary>
public static class Newcomers
{
    public const int Youngest = 18;
    public const int OldestYoungster = 21;
    public const int Oldest = 33;

    /// <summary>The best player of a new manager, better than most of level 1: his first season should be fun.</summary>
    public const double BestOfManager = 64;

    /// <summary>Each further player of a squad is so much worse, give or take the luck.</summary>
    public const double StepDown = 1.3, Luck = 3;

    /// <summary>Who comes when a squad has become too small. They cost nothing, so it must not pay to wait for them.</summary>
    public const float Youngster = 51;

    public static readonly (double Least, double Most) Premium = (65, 95);

    /// <summary>Who joins a new manager for nothing. Nobody in his squad is better.</summary>
    public const double Fan = 68;

    /// <summary>Whoever is for sale for cash.</summary>
    public static readonly (double Least, double Most) OnMarket = (44, 90);
}

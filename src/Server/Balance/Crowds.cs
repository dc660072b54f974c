namespace Quendrix.Server.Balance;

/// <summary>
/// How many come to home matches. At the usual price they are more than there are seats, until the stadium has outgrown its league. Which
/// price earns most depends on the club: on its league, its seats, and how many can park.
/// </summary>
public static class Crowds
{
    /// <summary>The part of those without a parking space who come all the same.</summary>
    public const double WithoutCar = 0.6;

    public static double GetFollowers(int leagueLevel) => 9000 * Math.Pow(1.34, leagueLevel - 1);

    /// <summary>Twice as many for a club that is known in the whole country.</summary>
    public static double GetFameEffect(long fame) => 0.9 + 0.25 * Math.Log10(1 + fame / 100.0);

    /// <summary>What a ticket costs elsewhere in the league.</summary>
    public static int GetUsualPrice(int leagueLevel) => 16 + 4 * leagueLevel;

    /// <summary>
    /// The part of the followers who come: all at the usual price, more at a lower one. Tickets twice as dear leave less than
    /// a third.
    /// </summary>
    public static double GetPriceEffect(int price, int leagueLevel)
    {
        var usual = GetUsualPrice(leagueLevel);
        return Math.Exp((usual - price) / (0.8 * usual));
    }
}

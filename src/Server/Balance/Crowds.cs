namespace Quendrix.Server.Balance;

/// <summary>How many come to home matches. A ground as large as its league suits is nearly full at the usual price.</summary>
public static class Crowds
{
    public const int UsualPrice = 20;

    /// <summary>Tickets dearer by so much leave a third of the fans. The best price is about the same.</summary>
    public const double PriceEffect = 25;

    /// <summary>The part of those without a parking space who come all the same.</summary>
    public const double WithoutCar = 0.75;

    public static double GetFollowers(int leagueLevel) => 1500 * Math.Pow(1.45, leagueLevel - 1);

    /// <summary>Twice as many for a club that is known in the whole country.</summary>
    public static double GetFameEffect(long fame) => 0.9 + 0.25 * Math.Log10(1 + fame / 100.0);
}

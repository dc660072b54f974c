namespace Quendrix.Server.Balance;

/// <summary>
/// How good the computer's clubs are, in percent of what their league takes. Their managers train, buy and sell towards what they are
/// able to, and some years go better than others.
/// </summary>
public static class Standards
{
    /// <summary>
    /// The eleven of a usual club, how much the ablest manager's is better than the least able one's, and what a good year adds.
    /// </summary>
    public const double Usual = 61, Talent = 10, GoodYear = 4;

    /// <summary>
    /// The higher a league, the better its clubs are run. Just above the lowest they are a little better than that, so that a club that
    /// goes up has a contest.
    /// </summary>
    public static double GetRise(int level) => level == 1 ? 0 : 3 * (level - 1) + 2.0 / (level - 1);

    /// <summary>The best player of a new squad is so much better than its eleven on average.</summary>
    public const double BestPlayer = 6.5;

    /// <summary>From one season to the next no club gets better or worse by more: who comes from another league needs his time.</summary>
    public const double MostLost = 0.9, MostGained = 1.15;

    /// <summary>A youngster of a bot, beside the others of his club.</summary>
    public const float Youngster = 0.85f;

    /// <summary>How much more than the others the young learn in a year, and how much less the old.</summary>
    public const double Learning = 0.08;

    /// <summary>
    /// The part of the highest training bonus that rivals have when a season begins. The rest comes in its course. In the lowest
    /// league, where
    /// managers play their first match, nobody has any.
    /// </summary>
    public static double GetTrainedBefore(int level) => level == 1 ? 0 : 0.5;
}

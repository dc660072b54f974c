namespace Quendrix.Server.Balance;

/// <summary>What a match does to players, besides making them tired. In the long run morale stays near the usual.</summary>
public static class Performance
{
    /// <summary>Marks go from 5 to 10; whoever has done nothing gets the usual one.</summary>
    public const double UsualRating = 6, RatingPerRun = 0.03, RatingPerQuickRun = 0.03, RatingOfDuck = 0.5;
    public const double RatingPerWicket = 0.7, RatingPerRunSaved = 0.03, RatingPerCatch = 0.2;
    public const double UsualStrikeRate = 130, UsualEconomy = 8;

    /// <summary>Form is the average of so many last marks.</summary>
    public const int FormLength = 5;

    /// <summary>Morale that a win brings and a defeat takes, and what a mark above the good one adds.</summary>
    public const int MoraleOfResult = 3;
    public const double MoralePerRating = 2, GoodRating = 6.3;

    /// <summary>The part of the way to the usual morale that players go back by themselves.</summary>
    public const double MoraleCalm = 0.05;

    /// <summary>An injury lasts one to this many days, mostly few.</summary>
    public const int LongestInjury = 7;

    /// <summary>How many kinds there are.</summary>
    public const int Injuries = 10;
}

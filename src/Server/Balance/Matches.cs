namespace Quendrix.Server.Balance;

/// <summary>Twenty overs a side. A side that bats first scores about 150, and one that is a fifth stronger wins four of five matches.</summary>
public static class Matches
{
    public const int Balls = 120;
    public const int Wickets = 10;

    /// <summary>How much faster or slower than usual both sides can score on a day.</summary>
    public const double PitchEffect = 0.15;

    /// <summary>The part of a player's ability that he loses when he has no condition left.</summary>
    public const double TirednessEffect = 0.3;

    /// <summary>For each of the last matches won more than lost.</summary>
    public const double FormEffect = 0.005;

    /// <summary>Exponents of the ratio of strength.</summary>
    public const double StrengthOnRuns = 0.3, StrengthOnWickets = 0.6;

    /// <summary>How often a ball that takes no wicket brings at least so many runs.</summary>
    private static readonly (int Runs, double Chance)[] Shots = [(6, 0.05), (4, 0.17), (3, 0.175), (2, 0.25), (1, 0.65)];

    /// <summary>Later batsmen stay for a shorter time.</summary>
    public static double GetWicketChance(int wickets) => 0.033 + 0.006 * wickets;

    /// <param name="luck">From 0, the best.</param>
    public static int GetRuns(double luck) => Array.Find(Shots, shot => luck < shot.Chance).Runs;
}

using Quendrix.Model.Training;

namespace Quendrix.Server.Balance;

/// <summary>
/// Condition is what trainings are paid with: a player regains 48 a day, and whoever plays daily has about half of that left. Put into
/// good trainings for a season, it makes a youngster of average quality a star better. Each star that he has halves what he learns.
/// </summary>
public static class Trainings
{
    /// <summary>The game shows the progress of roles and specialities doubled, as percent.</summary>
    public static readonly TrainingConfig Settings = new() { MaximumRole = 50, MaximumSpeciality = 50, MinimumTrainPerDay = 3 };

    /// <summary>Percentage points of skill that a youngster of average quality gains for each point of condition.</summary>
    public const double Gain = 0.75;

    /// <summary>The part of it that is left when drills and players don't make a good training.</summary>
    public const double GainOfBadTraining = 0.6;

    /// <summary>Progress towards a role or speciality for each point of condition.</summary>
    public const float Progress = 0.3f;

    /// <summary>Each level is a percent. The last takes a few seasons.</summary>
    public const int TopBonus = 10;

    /// <summary>One of each kind is drawn; cash is a part of the league's base money.</summary>
    public static readonly (string Reward, double Least, double Most)[] SponsorRewards =
        [("Cash", 0.3, 0.6), ("Token", 1, 2), ("RestPack", 3, 6), ("MoralePack", 1, 2), ("HealthPack", 1, 2)];

    public const int SponsorOffers = 3;

    /// <summary>How well players learn: from 1 until 21, by half at 25, to almost nothing in their thirties.</summary>
    public static double GetYouth(int age) => Math.Pow(Math.Clamp((35 - age) / 14.0, 0.2, 1), 2);

    /// <summary>The experience of a bonus at which it reaches this level.</summary>
    public static float GetExperience(int level) => MathF.Round(3 * MathF.Pow(level, 2.5f)) * 10;
}

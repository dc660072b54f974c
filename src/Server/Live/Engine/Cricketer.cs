using Quendrix.Model.Players;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

/// <summary>
/// A player in a match. What he can do is about 1 whatever his league, since it is measured by all who play, and less as he tires.
/// </summary>
internal sealed class Cricketer
{
    /// <summary>A player's ability is the sum of so many.</summary>
    public const int Skills = 15;

    private readonly double timing, placement, power, threat, accuracy, hands, gloves, legs, arm, pace, stamina;

    /// <param name="average">Of the skills of all who play.</param>
    /// <param name="training">What a skill is multiplied by, where it isn't 1.</param>
    public Cricketer(PlayerData player, double average, IReadOnlyDictionary<string, double> training)
    {
        Player = player;
        Condition = player.Condition;
        IsSpinner = player.SpecialityID == CricketSpeciality.SPINBOWLER;
        var mood = 1 + MoraleEffect * (player.Morale - UsualMorale) / 100;
        var (batting, bowling) = player.GetRole() switch
        {
            ROLES.BL => (OutOfRole, 1),
            ROLES.BT => (1, OutOfRole),
            _ => (1.0, 1.0),
        };

        timing = batting * Mix(CricketSpeciality.PRECISIONBATSMAN, ("Batting", 5), ("Anticipation", 2), ("DecisionMaking", 2), ("Reaction", 1));
        placement = batting * Mix(CricketSpeciality.PRECISIONBATSMAN, ("Dexterity", 5), ("BattingCreativity", 4), ("Batting", 1));
        power = batting * Mix(CricketSpeciality.POWERBATSMEN, ("Strength", 5), ("Batting", 3), ("BattingCreativity", 2));
        threat = bowling * (IsSpinner ? Mix(CricketSpeciality.SPINBOWLER, ("Bowling", 5), ("BowlCreativity", 4), ("Anticipation", 1))
            : Mix(CricketSpeciality.FASTBOWLER, ("Bowling", 5), ("BowlCreativity", 2), ("Strength", 2), ("Speed", 1)));
        accuracy = bowling * Mix(default, ("Bowling", 5), ("DecisionMaking", 3), ("Dexterity", 2));
        hands = Mix(CricketSpeciality.CATCHER, ("Catching", 6), ("Reaction", 2), ("Diving", 2));
        // Nearly every side has a trained keeper. He is as good as his hands are, and others drop more.
        gloves = Mix(CricketSpeciality.WICKETKEEPER, ("Catching", 6), ("Reaction", 2), ("Diving", 2)) / SpecialityBonus;
        legs = Mix(default, ("Speed", 4), ("Diving", 4), ("Reaction", 2));
        arm = Mix(default, ("Throwing", 8), ("Communication", 2));
        pace = Mix(default, ("Speed", 6), ("Communication", 4));
        stamina = Mix(default, ("Stamina", 10));

        double Mix(Guid speciality, params ReadOnlySpan<(string Skill, int Tenths)> skills)
        {
            var sum = 0.0;
            foreach (var (skill, tenths) in skills)
                sum += tenths * player.Attributes.GetValueOrDefault(skill, (float)average) * training.GetValueOrDefault(skill, 1);
            var bonus = speciality != default && speciality == player.SpecialityID ? SpecialityBonus : 1;
            return Math.Pow(sum / 10 / average, SkillEffect) * mood * bonus;
        }
    }

    public PlayerData Player { get; }

    public bool IsSpinner { get; }

    /// <summary>From 100 down to 0.</summary>
    public double Condition { get; private set; }

    /// <summary>Meets the ball.</summary>
    public double Timing => timing * Freshness;

    /// <summary>Finds the gaps.</summary>
    public double Placement => placement * Freshness;

    public double Power => power * Freshness;

    /// <summary>Beats the bat.</summary>
    public double Threat => threat * Freshness;

    /// <summary>Bowls few wides.</summary>
    public double Accuracy => accuracy * Freshness;

    /// <summary>Holds catches.</summary>
    public double Hands => hands * Freshness;

    /// <summary>Holds them behind the wicket.</summary>
    public double Gloves => gloves * Freshness;

    /// <summary>Gets to the ball.</summary>
    public double Legs => legs * Freshness;

    /// <summary>Throws it back.</summary>
    public double Arm => arm * Freshness;

    /// <summary>Runs between the wickets.</summary>
    public double Pace => pace * Freshness;

    private double Freshness => 1 - TirednessEffect * (1 - Condition / 100);

    /// <param name="effort">What it takes from the condition of somebody with average stamina.</param>
    public void Tire(double effort) => Condition = Math.Max(0, Condition - effort / stamina);

    /// <summary>Batsmen play bowlers worse who use the other hand.</summary>
    public bool UsesOtherHand(Cricketer other) =>
        (Player.Hand, other.Player.Hand) is (Aptitude.Left, Aptitude.Right) or (Aptitude.Right, Aptitude.Left);
}

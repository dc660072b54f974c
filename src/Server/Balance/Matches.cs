using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Balance;

/// <summary>
/// How matches of twenty overs go. The numbers are set so that ten thousand of them look like those of professionals: see bench/README.md,
/// and run the table there again after a change.
/// </summary>
public static class Matches
{
    public const int Balls = 120;
    public const int Wickets = 10;

    /// <summary>For so many overs the fielders stand in the other formation.</summary>
    public const int PowerPlayOvers = 6;

    /// <summary>From this over on batsmen go for everything.</summary>
    public const int DeathOvers = 15;

    // What makes a player better or worse than his skills.
    public const double SkillEffect = 0.36, OutOfRole = 0.8, SpecialityBonus = 1.04, TirednessEffect = 0.08, MoraleEffect = 0.04;
    public const int UsualMorale = 70;

    // Condition that a match takes: for each ball bowled or faced, each run, and each over in the field.
    public const double BowlingEffort = 0.7, BattingEffort = 0.12, RunEffort = 0.2, FieldingEffort = 0.5;

    // Injuries: for each wicket and each over, and how many more times when somebody has no condition left.
    public const double BattingInjuries = 0.008, FieldingInjuries = 0.005, TiredInjuries = 10;

    // What batsmen dare.
    public const double PowerPlayRisk = 0.08, RiskPerMiddleOver = 0.04, DeathRisk = 0.85, RiskPerDeathOver = 0.15;
    public const double UsualWickets = 0.35, RiskPerWicket = 0.08, RiskPerMentality = 0.08, UsualRate = 10, RiskPerRunBehind = 0.08, MostAhead = 5;
    public const double RespectPerWicket = 0.45;
    public const int WicketsBeforeRespect = 2;

    // A ball and what bowlers who attack change about it.
    public const double LuckOfTheDay = 0.08, LuckOfTheOver = 0.45, OtherHand = 0.03, LastBallCare = 0.8;
    public const double ExtraChance = 0.062, NoBallShare = 0.1, ExtrasOfAttack = 0.08, ExtrasToMixedPair = 1.15;
    public const double MissChance = 0.105, MostMissed = 0.7, MissesOfRisk = 0.45, EdgeChance = 0.046, EdgesOfRisk = 0.45;
    public const double WicketsOfAttack = 0.2, RunsOfAttack = 0.061, WicketsOfDaring = 0.045, DuelOfMentalities = 10;

    // How much a tactic brings that suits the players, and how their power and threat are beside their other skills.
    public const double SuitedTactics = 0.35, UsualPower = 0.95, UsualThreat = 1.085;

    // Past the bat.
    public const double Bowled = 0.068, LegBefore = 0.027, Stumped = 0.004, StumpedBySpinner = 0.04, WicketsBySkill = 0.6, CaughtByKeeper = 0.16;

    // Hits: which way, how many in the air, and how far.
    public const double HitLuck = 0.6, OffSide = 0.47, LegSide = 0.43, LeastLofted = 0.02, Lofted = 0.06, LoftedByRisk = 0.27;
    public const double FlyingWay = 61, WayByPower = 24, WayByQuality = 17, WayByRisk = 6;
    public const double RollingWay = 56, RollByQuality = 0.75, RollByRisk = 0.32, RollByPlacement = 0.6;

    // The field, in metres and seconds.
    public const double Boundary = 73, RunningSpeed = 6.45, ReactionTime = 0.3, ArmLength = 1.5, PickupTime = 0.9, ThrowSpeed = 27;
    public const double RunningBack = 0.4, EasyCatch = 0.96, HardCatch = 0.45;
    public const double FirstRun = 3.5, NextRun = 4.25, Misjudgement = 0.3, RunOutBySecond = 1;

    internal static readonly FieldingStyle Running = new(Speed: 1.02, Catches: 1, Effort: 1.5);
    internal static readonly FieldingStyle Defensive = new(Speed: 1.03, Catches: 0.87, Effort: 0.8);
}

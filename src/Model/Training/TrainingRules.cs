using Quendrix.Model.Players;

namespace Quendrix.Model.Training;

/// <summary>Who can train, and what makes a training a good one.</summary>
public static class TrainingRules
{
    public const int MostDrills = 4;

    /// <summary>Whoever has less is too tired.</summary>
    public const int ConditionNeededToTrain = 30;

    /// <summary>Trainings a day that a video can make twice as good.</summary>
    public const int VideosPerDay = 1;

    /// <summary>The bonuses that trainings earn a club for its matches, each with the skills that further it.</summary>
    public static readonly OrderedDictionary<string, string[]> Bonuses = new()
    {
        ["Batting"] = ["Batting", "Dexterity", "DecisionMaking", "BattingCreativity"],
        ["Bowling"] = ["Bowling", "BowlCreativity", "Communication"],
        ["Fielding"] = ["Catching", "Diving", "Throwing", "Anticipation"],
        ["Fitness"] = ["Strength", "Speed", "Stamina", "Reaction"],
    };

    private const int FewestPlayers = 4;
    private const int MostAlike = 2;
    private const float LeastCost = 2.25f;
    private const float MostCost = 9.75f;

    public static bool IsTired(PlayerData player) => player.ConditionInt < ConditionNeededToTrain;

    /// <summary>A good mix of drills is varied, and neither too easy nor too hard.</summary>
    public static TrainingFlaw FindFlaw(IReadOnlyCollection<Drill> drills) => drills.Sum(static drill => drill.Cost) switch
    {
        < LeastCost => TrainingFlaw.TooEasy,
        > MostCost => TrainingFlaw.TooHard,
        _ => drills.CountBy(static drill => drill.Intensity).Any(static alike => alike.Value > MostAlike) ? TrainingFlaw.TooAlike : TrainingFlaw.None,
    };

    /// <summary>A good training is a good mix of drills, with enough others to do them with.</summary>
    public static TrainingFlaw FindFlaw(IReadOnlyCollection<Drill> drills, int players) =>
        FindFlaw(drills) is not TrainingFlaw.None and var flaw ? flaw : players < FewestPlayers ? TrainingFlaw.TooFewPlayers : TrainingFlaw.None;
}

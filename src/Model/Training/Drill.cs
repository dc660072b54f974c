namespace Quendrix.Model.Training;

/// <summary>An exercise that players can do in a training.</summary>
/// <param name="Name">Also the key of the text.</param>
/// <param name="Description">The key of the text.</param>
/// <param name="Attributes">The skills that it trains.</param>
public sealed record Drill(DrillType Type, string Name, string Description, Intensity Intensity, params string[] Attributes)
{
    /// <summary>The condition that each player loses by it.</summary>
    public float Cost => GetConditionRequiredForDrillIntensity(Intensity);

    /// <summary>Three of each intensity, one of each type.</summary>
    public static IReadOnlyList<Drill> All { get; } =
    [
        new(DrillType.Batting, "Defence Batting", "b1_text", Intensity.Light, "Batting", "Dexterity", "Anticipation", "Reaction"),
        new(DrillType.Batting, "Playing with Variety", "b2_text", Intensity.VeryHeavy, "Batting", "Dexterity", "BattingCreativity", "Strength"),
        new(DrillType.Batting, "Run and Throw", "b3_text", Intensity.Medium, "Anticipation", "Catching", "Throwing", "Speed", "Stamina"),
        new(DrillType.Batting, "Video Analysis", "b4_text", Intensity.VeryLight, "DecisionMaking", "BowlCreativity", "BattingCreativity", "Communication"),
        new(DrillType.Batting, "Batting Survival", "b5_text", Intensity.Heavy, "Batting", "DecisionMaking", "BattingCreativity", "Strength"),
        new(DrillType.Fielding, "Bowling Relay", "f1_text", Intensity.Light, "BowlCreativity", "Bowling", "Strength", "Speed"),
        new(DrillType.Fielding, "High Catching", "f2_text", Intensity.VeryHeavy, "Anticipation", "Catching", "Diving", "Stamina", "Reaction"),
        new(DrillType.Fielding, "Reflex Catching", "f3_text", Intensity.VeryLight, "Anticipation", "Catching", "Diving", "Reaction"),
        new(DrillType.Fielding, "Wicket-keeper Shadowing", "f4_text", Intensity.Medium, "Anticipation", "BowlCreativity", "Reaction", "Communication"),
        new(DrillType.Fielding, "Partner Bowling", "f5_text", Intensity.Heavy, "Bowling", "Catching", "Diving", "BowlCreativity", "Communication"),
        new(DrillType.PhysicalMental, "Warm Up", "p1_text", Intensity.VeryLight, "Diving", "Speed", "Stamina", "Reaction"),
        new(DrillType.PhysicalMental, "Chase Balls", "p2_text", Intensity.Medium, "Dexterity", "Throwing", "Speed", "Reaction"),
        new(DrillType.PhysicalMental, "Shuttle Runs", "p3_text", Intensity.Heavy, "DecisionMaking", "Strength", "Speed", "Stamina"),
        new(DrillType.PhysicalMental, "Gym", "p4_text", Intensity.VeryHeavy, "Batting", "Bowling", "Throwing", "Strength", "Stamina"),
        new(DrillType.PhysicalMental, "Shy at Stumps", "p5_text", Intensity.Light, "Dexterity", "Catching", "Throwing", "Communication"),
    ];

    public static float GetConditionRequiredForDrillIntensity(Intensity intensity) => 0.75f * ((int)intensity + 1);

    public static Drill? Find(string name) => All.FirstOrDefault(drill => drill.Name == name);
}

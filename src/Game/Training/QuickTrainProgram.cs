using Quendrix.Model.Training;

namespace Quendrix.Game.Training;

/// <summary>A training whose drills are drawn. Each of its items is a mix of intensities that makes a good training.</summary>
public sealed record QuickTrainProgram(string Name, params Intensity[][] Items)
{
    public static readonly QuickTrainProgram Light = new("Light",
        [Intensity.VeryLight, Intensity.Light], [Intensity.Light, Intensity.Light]);

    public static readonly QuickTrainProgram Medium = new("Medium",
        [Intensity.Light, Intensity.Medium, Intensity.Medium], [Intensity.VeryLight, Intensity.Medium, Intensity.Heavy]);

    public static readonly QuickTrainProgram Hard = new("Hard",
        [Intensity.Medium, Intensity.Heavy, Intensity.VeryHeavy], [Intensity.Light, Intensity.Heavy, Intensity.VeryHeavy]);

    /// <summary>The condition that it takes at most. It depends on the draw.</summary>
    public float HighestCost => Items.Max(static item => item.Sum(Drill.GetConditionRequiredForDrillIntensity));

    /// <summary>Draws a mix, and for each intensity a drill.</summary>
    public Drill[] GetDrillsForQuickTrain(Random random) =>
        [.. Items[random.Next(Items.Length)].Select(intensity => GetRandomDrill(intensity, random))];

    private static Drill GetRandomDrill(Intensity intensity, Random random)
    {
        var drills = Drill.All.Where(drill => drill.Intensity == intensity).ToArray();
        return drills[random.Next(drills.Length)];
    }
}

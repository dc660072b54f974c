namespace Quendrix.Model.Training;

/// <summary>What a training has furthered, and by how much.</summary>
public sealed record AttributeGain
{
    public TrainingType TrainingType { get; init; }

    /// <summary>The skill's name, that of the role, or the speciality's id.</summary>
    public string AttributeName { get; init; } = "";

    /// <summary>Percentage points of a skill, or progress towards a role or speciality.</summary>
    public float GainedPoint { get; init; }

    /// <summary>The player has the role or speciality now.</summary>
    public bool IsDone { get; init; }

    /// <summary>The drill that brought it.</summary>
    public string DrillName { get; init; } = "";
}

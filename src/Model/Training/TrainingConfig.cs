namespace Quendrix.Model.Training;

public struct TrainingConfig
{
    /// <summary>Progress that completes a role.</summary>
    public int MaximumRole;

    /// <summary>Progress that completes a speciality.</summary>
    public int MaximumSpeciality;

    /// <summary>Trainings that earn the reward of the day.</summary>
    public int MinimumTrainPerDay;
}

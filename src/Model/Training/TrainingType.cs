namespace Quendrix.Model.Training;

/// <summary>What a training has furthered: a skill, or what the player learns besides.</summary>
public enum TrainingType { None, Role, Speciality }

namespace Quendrix.Model.Training;

/// <summary>How far a club's training has brought it in one respect.</summary>
/// <param name="Bonus">How much better its players are at it in matches, in percent.</param>
/// <param name="RequireXP">The experience that the next level takes; 0 after the last.</param>
/// <param name="PercentXP">How much of that is there.</param>
public sealed record TrainingBonusLevelData(int Level, int Bonus, float RequireXP, float PercentXP);

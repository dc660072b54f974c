namespace Quendrix.Model.Training;

/// <param name="Reward">Cash, HealthPack, MoralePack, RestPack or Token.</param>
public readonly record struct TrainingReward(string Reward, double Amount);

namespace Quendrix.Model.Configuration;

public struct DailyReward
{
    /// <summary>"Cash", "Token", "HealthPack", "MoralePack" or "RestPack".</summary>
    public string Reward;
    public double Amount;
}

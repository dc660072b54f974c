namespace Quendrix.Model.Rewards;

public struct DailyReward
{
    /// <summary>"Cash", "Token", "HealthPack", "MoralePack" or "RestPack".</summary>
    public string Reward;
    public double Amount;
}

namespace Quendrix.Model.Rewards;

/// <summary>How far a manager has come.</summary>
public sealed class ManagerLevelInfo
{
    public int Level { get; set; }
    public int Xp { get; set; }

    /// <summary>What the next level needs.</summary>
    public int XpRange { get; set; }

    /// <summary>The assistant's tasks.</summary>
    public List<ManagerLevelAssistantProgress> Progress { get; set; } = [];

    /// <summary>For the levels reached since the manager was last told, the lowest first.</summary>
    public List<ManagerLevelReward> Reward { get; set; } = [];
    public Dictionary<string, double> CurrentInAppItem { get; set; } = [];
}

namespace Quendrix.Model.Rewards;

public struct HealthPackEffect
{
    /// <summary>The injury's length.</summary>
    public int Day;

    /// <summary>The packs that heal it.</summary>
    public int HealthPackUsed;
}

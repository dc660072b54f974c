namespace Quendrix.Model.Rewards;

public struct MoralePackEffect
{
    /// <summary>The morale gained.</summary>
    public int Effect;
    public int MoralePackUsed;
}

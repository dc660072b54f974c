namespace Quendrix.Model.Configuration;

public struct MoralePackEffect
{
    /// <summary>The morale gained.</summary>
    public int Effect;
    public int MoralePackUsed;
}

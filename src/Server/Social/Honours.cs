using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>What a manager's club has come to. It has the club's id.</summary>
[Kind("Honours")]
public sealed class Honours
{
    /// <summary>Seasons that it finished first.</summary>
    public int Titles { get; set; }

    public int Played { get; set; }
    public int Won { get; set; }

    /// <summary>Claimed for the cup wins of a day.</summary>
    public int DailyRewards { get; set; }

    /// <summary>At the end of its last season; 0 for none.</summary>
    public int LastPlace { get; set; }

    /// <summary>Its fame has reached another tier, and the manager's game doesn't know it.</summary>
    public bool HasNewTier { get; set; }
}

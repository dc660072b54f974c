using Quendrix.Model.Rewards;
using Quendrix.Server.Data;

namespace Quendrix.Server.Rewards;

/// <summary>Levels that a manager has reached without having seen it yet: his game may have ended before it could tell him.</summary>
[Kind("LevelsToCelebrate", CanBeLost = true)]
public sealed class LevelsToCelebrate
{
    /// <summary>What each has brought.</summary>
    public SortedDictionary<int, ManagerLevelReward> Rewards { get; set; } = [];
}

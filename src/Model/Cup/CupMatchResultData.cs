using Quendrix.Model.Live;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Cup;

/// <summary>A cup match to watch, and what it changed.</summary>
public sealed class CupMatchResultData
{
    public MatchRecord MatchData { get; set; } = new();
    public List<DailyCupReward> DailyCupReward { get; set; } = [];
    public SquadData PlayerSquad { get; set; } = new();

    /// <summary>Cup matches won today.</summary>
    public int CupDailyWin { get; set; }
}

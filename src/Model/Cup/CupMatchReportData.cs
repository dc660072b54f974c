using Quendrix.Model.Reports;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Cup;

/// <summary>How a cup match went that nobody watches, and what it changed.</summary>
public sealed class CupMatchReportData
{
    public MatchReportData MatchReportData { get; set; } = new();
    public List<DailyCupReward> DailyCupReward { get; set; } = [];
    public SquadData PlayerSquad { get; set; } = new();

    /// <summary>Cup matches won today.</summary>
    public int CupDailyWin { get; set; }
}

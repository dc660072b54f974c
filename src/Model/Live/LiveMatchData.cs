using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Model.Live;

/// <summary>A match in overs, balls and actions, as it is played on the live page.</summary>
public sealed partial class LiveMatchData
{
    public MatchData matchData { get; set; }

    /// <summary>The manager's side.</summary>
    public TeamData PlayerTeam { get; set; } = new();
    public TeamData Opponent { get; set; } = new();
    public bool IsHomeTeam { get; set; }
}

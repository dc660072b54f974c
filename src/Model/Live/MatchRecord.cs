using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Model.Live;

/// <summary>A match as the server played it, event by event.</summary>
public sealed class MatchRecord
{
    public Guid MatchID { get; set; }
    public TeamData HomeTeam { get; set; } = new();
    public TeamData AwayTeam { get; set; } = new();

    /// <summary>In the order in which they happened.</summary>
    public List<MatchRecordEvent> Events { get; set; } = [];

    /// <summary>The balls worth seeing on the field.</summary>
    public List<MatchTimeLine> SelectedEvents { get; set; } = [];
    public Guid ManOfMatch { get; set; }
    public List<BallVisualizationData> BallVisualizationData { get; set; } = [];
}

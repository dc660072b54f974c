using Newtonsoft.Json;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports;

/// <summary>All that is known of a match that is over.</summary>
public sealed record ReportAndReward(MatchReportData matchReport, MatchReward matchReward)
{
    [JsonIgnore]
    public bool IsDataValid => matchReport.IsDataValid && matchReward.IsValid;
}

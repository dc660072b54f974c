using Quendrix.Game.Core;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports;

public static class ReportTexts
{
    /// <summary>Who won, and by how much.</summary>
    public static string WonByText(this IMatchReportDataProvider match) => match.WinningTeam is not { } winner
        ? Localize("match_drawn")
        : MatchTexts.WonBy(winner.Club.Name, match.IsWonByRuns, match.IsWonByRuns ? match.WonByRuns : match.WonByWickets);
}

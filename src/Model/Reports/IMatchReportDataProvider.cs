using Quendrix.Model.Live;

namespace Quendrix.Model.Reports;

/// <summary>A match, whether it is being played or over. What can be worked out from it is in <see cref="MatchReading"/>.</summary>
public interface IMatchReportDataProvider
{
    /// <summary>The club from whose side the match is seen.</summary>
    Guid UserClubID { get; }
    bool HomeBatFirst { get; }
    Guid ManOfTheMatch { get; }
    TeamData HomeTeam { get; }
    TeamData AwayTeam { get; }
    LiveStats.TeamStats HomeStats { get; }
    LiveStats.TeamStats AwayStats { get; }
}

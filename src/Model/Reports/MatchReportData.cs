using Newtonsoft.Json;
using Quendrix.Model.Live;

namespace Quendrix.Model.Reports;

/// <summary>What a match that is over was like.</summary>
public sealed class MatchReportData : IMatchReportDataProvider
{
    public bool isNewMatchReport { get; set; }
    public bool homeBatFirst { get; set; }

    /// <summary>The player of the match.</summary>
    public Guid manOfMatch { get; set; }

    /// <summary>The club that won the toss.</summary>
    public Guid clubWinCoinToss { get; set; }

    /// <summary>What it chose.</summary>
    public bool clubWinChoseBatFirst { get; set; }
    public Guid matchID { get; set; }
    public TeamData homeTeam { get; set; } = new();
    public TeamData awayTeam { get; set; } = new();
    public int SeasonDay { get; set; }

    /// <summary>In the order in which they happened.</summary>
    public List<HilightNodeData> hilightData { get; set; } = [];
    public LiveStats.TeamStats homeStats { get; set; } = new();
    public LiveStats.TeamStats awayStats { get; set; } = new();
    public List<ReportAchievement> HomeAchievementProgress { get; set; } = [];
    public List<ReportAchievement> AwayAchievementProgress { get; set; } = [];

    /// <summary>Whoever shows the report says for whom.</summary>
    [JsonIgnore]
    public Guid UserClubID { get; set; }

    [JsonIgnore]
    public bool IsDataValid => manOfMatch != Guid.Empty && matchID != Guid.Empty && homeTeam.IsValid && awayTeam.IsValid;

    bool IMatchReportDataProvider.HomeBatFirst => homeBatFirst;

    Guid IMatchReportDataProvider.ManOfTheMatch => manOfMatch;

    TeamData IMatchReportDataProvider.HomeTeam => homeTeam;

    TeamData IMatchReportDataProvider.AwayTeam => awayTeam;

    LiveStats.TeamStats IMatchReportDataProvider.HomeStats => homeStats;

    LiveStats.TeamStats IMatchReportDataProvider.AwayStats => awayStats;
}

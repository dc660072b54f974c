using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Model.Alliance.League;

/// <summary>A match between two clubs, for their alliances.</summary>
public sealed class MatchModel
{
    public Guid ID { get; set; }
    public CompetitiveType CompetitiveType { get; set; } = CompetitiveType.AllianceLeague;
    public Guid HomeClub { get; set; }
    public Guid AwayClub { get; set; }

    /// <summary>Of the league's match days, from 1.</summary>
    public int SeasonDay { get; set; }
    public DateTime Time { get; set; }

    /// <summary>The result is in.</summary>
    public bool MatchDone { get; set; }

    /// <summary>As schedules have it.</summary>
    /// <param name="result">Null until it is over.</param>
    public MatchData Describe(ClubInfoData home, ClubInfoData away, MatchRecordDetail? result)
    {
        var match = new MatchData { ID = ID, LeagueType = CompetitiveType, SeasonDay = SeasonDay, Time = Time, HomeClub = home, AwayClub = away };
        return result is null ? match : match with
        {
            MatchDone = true, FirstBatsTeam = result.FirstBatsTeam, HomeScore = result.HomeScore, AwayScore = result.AwayScore,
            HomeWicketLost = result.HomeWicketLost, AwayWicketLost = result.AwayWicketLost, HomePlayTime = result.HomePlayTime,
            AwayPlayTime = result.AwayPlayTime,
            Walkover = result switch
            {
                { HomeResult: MatchResult.WinBye } => Walkover.Home,
                { AwayResult: MatchResult.WinBye } => Walkover.Away,
                { HomeResult: MatchResult.Draw } => Walkover.Nobody,
                _ => Walkover.None,
            },
        };
    }
}

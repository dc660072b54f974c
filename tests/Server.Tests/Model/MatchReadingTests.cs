using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Server.Tests.Model;

public sealed class MatchReadingTests
{
    [Theory]
    [InlineData(true, 160, 4, 150, 8, "home", true, 10)]
    [InlineData(true, 160, 4, 161, 8, "away", false, 2)]
    [InlineData(false, 161, 3, 160, 9, "home", false, 7)]
    [InlineData(false, 150, 3, 170, 9, "away", true, 20)]
    public void A_side_wins_by_its_runs_or_by_the_wickets_that_it_has_left(
        bool homeBatsFirst, int homeRuns, int homeOut, int awayRuns, int awayOut, string winner, bool isByRuns, int margin)
    {
        var isHomeWon = homeRuns > awayRuns;
        IMatchReportDataProvider match = new MatchReportData
        {
            homeBatFirst = homeBatsFirst,
            homeTeam = { Club = { Name = "home" } }, awayTeam = { Club = { Name = "away" } },
            homeStats = { Runs = homeRuns, WicketsLost = homeOut, Result = isHomeWon ? MatchResult.WinNormal : MatchResult.Lose },
            awayStats = { Runs = awayRuns, WicketsLost = awayOut, Result = isHomeWon ? MatchResult.Lose : MatchResult.WinNormal },
        };

        Assert.Equal((winner, isByRuns, margin), (match.WinningTeam!.Club.Name, match.IsWonByRuns, isByRuns ? match.WonByRuns : match.WonByWickets));
    }

    /// <summary>Clubs of an alliance lend it their names in turn, and all its members are for the same side.</summary>
    [Theory]
    [InlineData("away", "", "away")]
    [InlineData("third", "away", "away")]
    [InlineData("third", "another", null)]
    public void A_manager_is_for_his_club_and_for_his_alliance(string club, string alliance, string? side)
    {
        var ids = new[] { "home", "away", "third", "another" }.ToDictionary(static name => name, static _ => Guid.NewGuid());
        var squads = new[] { "home", "away", "another" }.ToDictionary(static name => name, static _ => Guid.NewGuid());
        IMatchReportDataProvider match = new MatchReportData
        {
            homeTeam = { Club = { ID = ids["home"] }, Squad = { ID = squads["home"] } },
            awayTeam = { Club = { ID = ids["away"] }, Squad = { ID = squads["away"] } },
        };
        var manager = new ClubData { ID = ids[club], JoinedAlliance = alliance.Length > 0, AllianceID = squads.GetValueOrDefault(alliance) };

        Assert.Equal(side is null ? null : ids[side], match.GetSideOf(manager));
    }
}

using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Ground;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using Quendrix.Server.Live;
using Quendrix.Server.Reports;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.Live;

public sealed class TeamCommentsTests
{
    /// <summary>One more of them is luck.</summary>
    private static readonly string[] Counted = ["bowled", "four", "six", "wicket"];

    /// <summary>What a manager reads after every match tells him nothing. Only that two equal teams met is true of most.</summary>
    [Fact]
    public void Each_remark_is_for_some_matches_between_usual_teams()
    {
        const int Matches = 400;
        var given = Enumerable.Range(0, Matches).SelectMany(static seed => TeamComments.Of(Play(seed))).CountBy(static comment => comment.Key)
            .Where(static comment => !comment.Key.EndsWith("TeamsAreEqual")).ToDictionary();

        Assert.Equal(14, given.Count);
        Assert.All(given, static comment => Assert.InRange(comment.Value, 0.05 * Matches, 0.35 * Matches));
    }

    [Theory]
    [InlineData(50, 100, MatchResult.Lose, "LostTeamsAreEqual")]
    [InlineData(60, 100, MatchResult.Lose, "LostPlayerTeamIsBetter")]
    [InlineData(40, 100, MatchResult.WinNormal, "WinOpponentTeamIsBetter")]
    [InlineData(60, 20, MatchResult.Lose, "LostTeamIsTired")]
    [InlineData(60, 20, MatchResult.WinNormal, "WinPlayerTeamIsBetter")]
    public void What_decided_a_match_is_told(float quality, float condition, MatchResult result, string told)
    {
        var player = new PlayerData { ID = Guid.NewGuid(), Condition = condition };
        var club = new ClubData { ID = Guid.NewGuid() };
        var match = new MatchReportData
        {
            UserClubID = club.ID,
            homeTeam =
            {
                Club = club,
                Squad = { AverageCAForLineup = quality, Players = [player], LineUp = [new UnitLineUp { PlayerID = player.ID, Role = SquadRole.Lineup }] },
            },
            awayTeam = { Club = { ID = Guid.NewGuid() }, Squad = { AverageCAForLineup = 50 } },
            homeStats = { Result = result, Boundry4 = 13, Boundry6 = 5 },
            awayStats =
            {
                Result = result == MatchResult.Lose ? MatchResult.WinNormal : MatchResult.Lose, Boundry4 = 13, Boundry6 = 5, BowlOut = 1,
                WicketsLost = 6,
            },
        };

        Assert.Contains(told, TeamComments.Of(match).Select(static comment => comment.Key));
    }

    /// <summary>A reason is something in which the two sides differed, and one remark at most speaks against the result.</summary>
    [Fact]
    public void Remarks_tell_why_a_match_ended_as_it_did()
    {
        for (var seed = 0; seed < 100; seed++)
        {
            var report = Play(seed);
            var remarks = TeamComments.Of(report);
            Assert.InRange(remarks.Count, 1, 4);
            Assert.InRange(remarks.Count(remark => remark.Direction != (report.IsHomeWon ? CommentDirection.Positive : CommentDirection.Negative)), 0, 1);
            Assert.All(remarks, static remark => Assert.NotEqual(remark.Figure!.Own, remark.Figure.Other));
            Assert.DoesNotContain(remarks, static remark =>
                Counted.Contains(remark.Figure!.Unit) && Math.Abs(remark.Figure.Own - remark.Figure.Other!.Value) < 2);
        }
    }

    private static MatchReportData Play(int seed)
    {
        var match = new PlayedMatch { ID = new Random(seed).NextId(), Home = Bring(2 * seed), Away = Bring(2 * seed + 1) };
        match.Play();
        var report = ReportWriter.Write(match);
        report.UserClubID = match.Home.Club.ID;
        return report;
    }

    private static TeamData Bring(int seed)
    {
        var squad = TestSide.Make(seed);
        return new TeamData { Club = new ClubData { ID = squad.Players[0].ID, Ground = new() { [FacilityType.Field] = 0 } }, Squad = squad };
    }
}

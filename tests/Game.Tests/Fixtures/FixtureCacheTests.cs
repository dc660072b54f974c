using Quendrix.Harness;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Fixtures;

public class FixtureCacheTests
{
    [Fact]
    public void A_result_that_the_server_lacks_is_asked_for_ever_less_often()
    {
        using var game = new FixtureGame();
        game.Add(0);
        game.Add(-60, CompetitiveType.Friendly);
        var second = game.Add(35);
        game.LogIn();
        game.Finish(second);
        for (var minute = 9.5; minute < 62; minute += 0.1) game.GoTo(minute);

        // Another match ends at minute 45, in the middle of a pause.
        var minutes = game.Questions.Skip(1).Select(static question => (int)question.Minute);
        Assert.Equal([10, 10, 11, 12, 14, 18, 26, 41, 45, 60], minutes);
    }

    [Fact]
    public void The_schedule_outlives_a_restart()
    {
        using var game = new FixtureGame();
        var (first, second) = (game.Add(30), game.Add(60));
        game.LogIn();
        game.Finish(first);
        game.GoTo(45);
        game.Questions.Clear();
        game.LogIn();

        Assert.Empty(game.Questions);
        Assert.True(game.Fixtures.FixturesLoaded);
        Assert.Equal((second, first), (game.Fixtures.NextMatch.ID, game.Fixtures.LastMatchPlayed.ID));
    }

    [Fact]
    public void The_results_of_a_month_come_with_one_answer()
    {
        using var game = new FixtureGame();
        var matches = Enumerable.Range(0, 26).SelectMany(day => new[] { game.Add(1440 * day), game.Add(1440 * day, isOwn: false) }).ToArray();
        game.LogIn();
        foreach (var match in matches) game.Finish(match);
        game.Clock.Advance(TimeSpan.FromDays(30));
        game.LogIn();

        Assert.Equal(["GetFixture", "GetMatchData"], game.Questions.Select(static question => question.Action));
        Assert.All(game.GetFixture().LeagueFixture, static match => Assert.True(match.MatchDone));
        Assert.Equal(matches[^2], game.Fixtures.LastMatchPlayed.ID);
    }

    [Fact]
    public void A_new_season_replaces_the_old_one_only_when_its_schedule_is_there()
    {
        using var game = new FixtureGame();
        game.Add(30);
        game.LogIn();
        var old = game.Matches[0].ID;

        game.Club.Competitives[CompetitiveType.League] = Guid.NewGuid();
        game.Matches.Clear();
        game.LogIn();
        Assert.Equal(old, Assert.Single(game.GetFixture().MyFixture).ID);
        Assert.False(game.Fixtures.FixturesLoaded);

        var next = game.Add(45);
        game.GoTo(1);
        Assert.Equal(next, Assert.Single(game.GetFixture().MyFixture).ID);
        Assert.True(game.Fixtures.FixturesLoaded);
    }

    [Theory]
    [InlineData("GetFixture")]
    [InlineData("GetMatchData")]
    public void A_refused_question_takes_nothing_away_and_is_asked_again(string action)
    {
        using var game = new FixtureGame();
        var match = game.Add(0);
        game.LogIn();
        game.Club.Competitives[CompetitiveType.League] = Guid.NewGuid();
        game.Answer(action, static _ => null);
        for (var minute = 10; minute < 12; minute++) game.GoTo(minute);

        Assert.Equal(match, Assert.Single(game.GetFixture().MyFixture).ID);
        Assert.InRange(game.Questions.Count(question => question.Action == action), 2, 4);
    }

    [Fact]
    public void A_damaged_file_and_one_of_another_user_are_replaced()
    {
        using var game = new FixtureGame();
        var match = game.Add(30);
        game.LogIn();
        var whole = File.ReadAllBytes(game.SaveFile);

        File.WriteAllBytes(game.SaveFile, whole[..^100]);
        ErrorLog.Expect("fail to TryLoad");
        game.LogIn();
        Assert.Equal(whole.Length, File.ReadAllBytes(game.SaveFile).Length);

        game.User.ID = Guid.NewGuid();
        game.LogIn();
        Assert.Equal(match, game.Fixtures.NextMatch.ID);
        Assert.Equal(3, game.Questions.Count(static question => question.Action == "GetFixture"));
    }

    [Fact]
    public void A_club_without_a_league_has_no_matches_and_no_file()
    {
        using var game = new FixtureGame();
        game.Add(30);
        game.LogIn();
        game.Club.Competitives.Clear();
        game.LogIn();

        Assert.Empty(game.GetFixture().MyFixture);
        Assert.True(game.Fixtures.FixturesLoaded);
        Assert.False(File.Exists(game.SaveFile));
        Assert.Single(game.Questions);
    }

    [Fact]
    public void A_new_emblem_shows_in_all_lists_also_after_a_restart()
    {
        using var game = new FixtureGame();
        game.Add(30);
        game.LogIn();
        game.Fixtures.RefreshClubInfoDataInCachedFixture(new ClubInfoData
        {
            ID = game.Club.ID, Name = "New", EmblemData = new ClubEmblemData { ID = "lion" },
        });
        game.LogIn();

        var fixtures = game.GetFixture();
        foreach (var match in fixtures.MyFixture.Concat(fixtures.LeagueFixture))
            Assert.Equal(("New", "lion", "Away"), (match.HomeClub.Name, match.HomeClub.EmblemData!.ID, match.AwayClub.Name));
    }

    /// <summary>Periods: 1 to join, 2 to draft, 3 the semi-final, 4 the final.</summary>
    [Theory]
    [InlineData(1, 2, true)]
    [InlineData(2, 3, false)]
    [InlineData(3, 4, true)]
    [InlineData(4, 0, false)]
    public void The_alliance_league_pairs_its_teams_while_the_season_goes_on(int before, int after, bool hasNewPairings)
    {
        using var game = new FixtureGame();
        var league = Guid.NewGuid();
        var period = before;
        game.Club.JoinedAlliance = true;
        game.Answer("GetAllianceLeagueStatus",
            _ => new { AllianceLeagueStatus = new { CurrentPeriod = period }, AllianceLeagueID = league });
        game.Answer("GetFixture",
            _ => new { MyFixture = game.Matches, LeagueFixture = game.Matches, AllianceLeagueID = league, AllianceLeagueStatusCurrentPeriod = period });
        game.Add(600);
        game.LogIn();
        Assert.Equal(league, game.Club.Competitives[CompetitiveType.AllianceLeague]);

        var pairing = game.Add(300, CompetitiveType.AllianceLeague);
        period = after;
        game.GoTo(5);
        game.Fixtures.ForceCheckFixturesUpdate();
        game.GoTo(6);
        Assert.Equal(hasNewPairings ? pairing : Guid.Empty, game.Fixtures.NextAllianceMatch.ID);
    }
}

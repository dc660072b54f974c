using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using static Quendrix.Game.Core.Schedule.MatchDataManager;

namespace Quendrix.Game.Tests.Fixtures;

public class MatchDataManagerTests
{
    private delegate CupLockedTimeStatus LockQuestion(out DateTime start, out DateTime end);

    [Fact]
    public void Matches_begin_and_end_by_the_clock_and_then_have_results()
    {
        using var game = new FixtureGame();
        var (first, second, other) = (game.Add(30), game.Add(60), game.Add(30, isOwn: false));
        game.LogIn();
        var changes = 0;
        game.Fixtures.Changed += () => changes++;
        Assert.Equal((first, Guid.Empty, false, 0), State());

        game.GoTo(30);
        Assert.Equal((first, Guid.Empty, true, 1), State());

        game.Finish(first);
        game.Finish(other);
        game.GoTo(40);
        Assert.Equal((second, first, false, 3), State());
        Assert.Equal(150, game.Fixtures.LastMatchPlayed.HomeScore);
        Assert.All(game.GetFixture().LeagueFixture, match => Assert.Equal(match.ID != second, match.MatchDone));
        Assert.Equal([("GetFixture", 0), ("GetMatchData", 40)], game.Questions);

        (Guid Next, Guid Last, bool IsLive, int Changes) State() =>
            (game.Fixtures.NextMatch.ID, game.Fixtures.LastMatchPlayed.ID, game.Fixtures.IsMatchLive, changes);
    }

    [Fact]
    public void Matches_from_before_the_club_was_founded_are_not_its_own()
    {
        using var game = new FixtureGame();
        game.Club.FoundedDate = game.Begin.AddMinutes(-4);
        game.Add(-5);
        var next = game.Add(55);
        game.Finish(game.Add(-60));
        game.LogIn();

        Assert.False(game.Fixtures.IsMatchLive);
        game.GoTo(6);
        Assert.Equal((next, Guid.Empty), (game.Fixtures.NextMatch.ID, game.Fixtures.LastMatchPlayed.ID));
    }

    /// <summary>With a match at 9:30 and one of the alliance league at 10:00; squads lock 2 minutes before, and a match takes 10.</summary>
    [Theory]
    [InlineData(27.9, true, "28-40", "58-70", "23-40")]
    [InlineData(28, false, "28-40", "58-70", "23-40")]
    [InlineData(39.9, false, "28-40", "58-70", "23-40")]
    [InlineData(40, true, null, "58-70", "53-70")]
    [InlineData(58, false, null, "58-70", "53-70")]
    [InlineData(70, true, null, null, null)]
    public void Squads_and_cups_are_locked_around_matches(double minute, bool canModify, string? season, string? alliance, string? cup)
    {
        using var game = new FixtureGame();
        game.Add(30);
        game.Add(60, CompetitiveType.AllianceLeague);
        game.LogIn();
        game.GoTo(minute);

        bool? answer = null;
        game.Fixtures.CanModifySquadData(can => answer = can);
        game.WaitUntil(() => answer is not null);

        Assert.Equal(canModify, answer);
        Assert.Equal(season, Ask(game.Fixtures.TryGetNextSeasonMatchLockedTime));
        Assert.Equal(alliance, Ask(game.Fixtures.TryGetNextAllianceMatchLockedTime));
        Assert.Equal(cup, Ask(game.Fixtures.TryGetCupLockedTime));

        string? Ask(LockQuestion question) =>
            question(out var start, out var end) == CupLockedTimeStatus.NoLockedTime ? null : $"{Minute(start)}-{Minute(end)}";

        double Minute(DateTime time) => (time - game.Begin).TotalMinutes;
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(14.9, 1)]
    [InlineData(15, 2)]
    [InlineData(15 + 24, 3)]
    [InlineData(15 + 48, 4)]
    public void The_season_is_a_day_older_with_each_day_of_the_clubs_matches(double hour, int day)
    {
        using var game = new FixtureGame();
        game.Clock.Advance(TimeSpan.FromHours(hour));
        foreach (var hours in new[] { 20, 44 })
        {
            game.Add(60 * hours);
            game.Add(60 * hours, isOwn: false);
        }
        game.Add(60 * 30, isOwn: false);
        game.LogIn();

        Assert.Equal(day, game.Fixtures.CurrentSeasonDay);
    }

    [Fact]
    public void The_home_page_can_prove_the_schedule_wrong_but_not_without_end()
    {
        using var game = new FixtureGame();
        var match = game.Add(90);
        game.LogIn();
        game.GoTo(5);
        var told = Tell();
        Assert.False(game.Fixtures.TryVerifyNextMatch(told));

        told.Time = told.Time.AddMinutes(15);
        game.Matches[0] = game.Matches[0] with { Time = told.Time };
        Assert.True(game.Fixtures.TryVerifyNextMatch(told));
        game.GoTo(5);
        Assert.Equal(told.Time, game.Fixtures.NextMatch.Time);
        Assert.False(game.Fixtures.TryVerifyNextMatch(told));

        told.AwayClub.ClubID = Guid.NewGuid();
        Assert.False(game.Fixtures.TryVerifyNextMatch(told));
        Assert.Equal([("GetFixture", 0), ("GetFixture", 5)], game.Questions);
        game.GoTo(6);
        Assert.True(game.Fixtures.TryVerifyNextMatch(told));

        HomePageData Tell() => new()
        {
            MatchID = match,
            Time = game.Fixtures.NextMatch.Time.AddMilliseconds(400),
            HomeClub = { ClubID = game.Club.ID },
            AwayClub = { ClubID = game.Fixtures.NextMatch.AwayClub.ID },
        };
    }
}

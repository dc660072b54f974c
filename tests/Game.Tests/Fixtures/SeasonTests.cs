using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Live;
using Quendrix.Game.Tests.Live;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Fixtures;

/// <summary>The real game and the real server, through matches, days and seasons.</summary>
public class SeasonTests
{
    private static MatchDataManager Fixtures => MatchDataManager.Instance;

    [Fact]
    public void A_match_begins_and_ends_and_has_a_result()
    {
        using var game = Play();
        var match = Fixtures.NextMatch;
        Assert.InRange(match.Time - Now, TimeSpan.FromMinutes(10), TimeSpan.FromHours(1));

        GoTo(game, match.Time.AddSeconds(-5));
        Assert.True(game.Shows("Your match begins in"));
        game.Picture("match-countdown");
        game.Pass(5);
        Assert.False(game.Shows("Your match begins in"));
        Assert.Equal((match.ID, true), (Fixtures.NextMatch.ID, Fixtures.IsMatchLive));
        game.Picture("match-live");

        GoTo(game, DataManager.Instance.ClockOf(match).EndTime);
        game.WaitUntil(() => Fixtures.LastMatchPlayed.ID == match.ID);
        Assert.NotEqual(0, Fixtures.LastMatchPlayed.HomeScore + Fixtures.LastMatchPlayed.AwayScore);
        Assert.False(Fixtures.IsMatchLive);
        Assert.Equal(match.SeasonDay + 1, Fixtures.NextMatch.SeasonDay);
        game.Pass(1);
        game.Picture("match-result");
    }

    [Fact]
    public void A_game_left_open_over_midnight_asks_for_a_restart()
    {
        using var game = Play();
        var match = Fixtures.NextMatch;
        GoTo(game, match.Time.Date.AddDays(1));
        Assert.False(game.Shows("New Day"));

        GoTo(game, match.Time.Date.AddDays(1).AddMinutes(1));
        game.WaitFor("A new day has started. Press restart and wait for the game to refresh.");
        game.Pass(1);
        game.Picture("new-day");
        GoTo(game, match.Time.Date.AddDays(3).AddHours(7));
        Restart(game);

        Assert.False(game.Shows("New Day"));
        Assert.InRange(Fixtures.NextMatch.Time - Now, TimeSpan.Zero, TimeSpan.FromDays(1));
        Assert.True(Fixtures.LastMatchPlayed.Time > match.Time);
    }

    [Fact]
    public void Whoever_watches_a_cup_match_over_midnight_sees_it_to_its_end()
    {
        using var game = Play();
        GoTo(game, Fixtures.NextMatch.Time.Date.AddDays(1));
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"]);
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitUntil(game.Shows<MatchWonPopup>);
        Assert.False(game.Shows("A new day has started"));
        game.Press("Match report");
        game.Press("close");
        game.WaitFor("A new day has started");
    }

    [Fact]
    public void After_the_last_match_a_new_season_begins()
    {
        using var game = Play();
        var (league, last) = (League, Fixtures.LastMatchInSeasonLocalDate);
        GoTo(game, last.AddDays(7));
        Restart(game);

        Assert.NotEqual(league, League);
        Assert.Equal(1, Fixtures.NextMatch.SeasonDay);
        Assert.Equal(Guid.Empty, Fixtures.LastMatchPlayed.ID);
    }

    [Fact]
    public void A_server_that_dies_during_a_match_takes_nothing_away()
    {
        using var game = Play();
        var match = Fixtures.NextMatch;
        GoTo(game, match.Time);
        game.StopServer();
        game.WaitFor("Connection lost");
        GoTo(game, match.Time.AddHours(1));
        Assert.Equal(match.SeasonDay + 1, Fixtures.NextMatch.SeasonDay);

        game.StartServer();
        Restart(game);
        game.WaitUntil(() => Fixtures.LastMatchPlayed.ID == match.ID);
    }

    private static DateTime Now => DataManager.Instance.ServerTime;

    private static Guid League => UserManager.Instance.ClubData!.Competitives[CompetitiveType.League];

    private static TestGame Play()
    {
        var game = TestGame.LoggedIn();
        game.WaitUntil(() => Fixtures.FixturesLoaded);
        return game;
    }

    private static void Restart(TestGame game)
    {
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(() => Fixtures.FixturesLoaded);
    }

    private static void GoTo(TestGame game, DateTime time)
    {
        game.Clock.Advance(time - Now);
        game.Pass(0.2f);
    }
}

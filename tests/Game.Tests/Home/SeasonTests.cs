using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Rewards;

namespace Quendrix.Game.Tests.Home;

public class SeasonTests
{
    private static MatchDataManager Matches => MatchDataManager.Instance;

    [Fact]
    public void The_home_page_goes_along_from_match_to_match_and_into_the_next_season()
    {
        using var game = TestGame.LoggedIn();
        game.WaitFor("League · Day 1");
        var first = Matches.NextMatch;

        GoTo(game, first.Time.AddMinutes(3.5));
        game.WaitFor("3 min ago");

        GoTo(game, DataManager.Instance.ClockOf(first).EndTime);
        game.WaitFor("League · Day 2");
        Assert.Equal(first.ID, Matches.LastMatchPlayed.ID);
        Assert.True(game.Shows(Matches.LastMatchPlayed.WonByText()));
        Assert.False(game.Shows("Today"));

        GoTo(game, first.Time.Date.AddDays(1).AddMinutes(2));
        Restart(game);
        game.WaitFor("Today");

        var season = Matches.LastMatchInSeasonLocalDate;
        GoTo(game, season.AddDays(1).AddHours(1));
        Restart(game);
        game.WaitFor("Off season");
        game.Picture("home-season-over");
        Assert.True(game.Shows(Matches.LastMatchPlayed.WonByText()));

        GoTo(game, season.AddDays(3).AddHours(1));
        Restart(game);
        game.WaitFor("League · Day 1");
        Assert.False(game.Shows("Off season"));

        game.Press("Claim");
        game.WaitUntil(() => game.Shows<TournamentRewardPopup>());
    }

    private static void GoTo(TestGame game, DateTime time) => game.Clock.Advance(time - DataManager.Instance.ServerTime);

    /// <summary>As each new day asks for it.</summary>
    private static void Restart(TestGame game)
    {
        game.WaitFor("A new day");
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
    }
}

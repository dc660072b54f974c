using Quendrix.Game.Core;
using Quendrix.Game.Fixtures;
using Quendrix.Game.Startup;

namespace Quendrix.Game.Tests.Fixtures;

/// <summary>The real game and the real server, through days and seasons.</summary>
public class SeasonTests
{
    private static MatchDataManager Fixtures => MatchDataManager.Instance;

    [Fact]
    public async Task A_game_left_open_over_midnight_asks_for_a_restart_once()
    {
        using var game = await TestGame.LoggedIn();
        game.Clock.Advance(TimeSpan.FromHours(15));
        game.Pass(1);
        Assert.False(game.Shows("New Day"));

        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor("A new day has started. Press restart and wait for the game to refresh.");
        game.Pass(1);
        game.Picture("new-day");
        game.Clock.Advance(TimeSpan.FromDays(3));
        game.Pass(1);
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        game.Pass(1);
        Assert.False(game.Shows("New Day"));
    }
}

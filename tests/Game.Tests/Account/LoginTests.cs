using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests.Account;

public class LoginTests
{
    [Fact]
    public void Who_comes_back_after_the_season_plays_in_the_next_one()
    {
        using var game = TestGame.LoggedIn();
        var (first, leaving) = (UserManager.Instance.UserData!.LeagueStartTimeStamp, UserManager.Instance.SquadData.Players[0]);
        game.OnServer(work => work.Get<SquadData>(UserManager.Instance.ClubData!.ID).GetPlayerData(leaving.ID)!.ContractDuration = 1);
        game.Clock.Advance(TimeSpan.FromDays(40));

        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        var user = UserManager.Instance;
        Assert.True(user.UserData!.LeagueStartTimeStamp > first);
        Assert.Empty(ValidationUtil.CheckSquad(user.SquadData));
        later.Pass(1);
        Assert.False(later.Shows("End of the season"));
        later.WaitFor("No longer in your squad: ");
        Assert.True(later.Shows(PlayerUtils.GetShortName(leaving)));
        later.Pass(1);
        later.Picture("season-gone");
    }

    [Fact]
    public void A_broken_squad_is_mended_on_both_sides()
    {
        using var game = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!.ID;
        game.StopServer();
        Open<SquadData>(game, club, static squad => squad.Batters.RemoveAt(0));
        game.StartServer();
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        game.Pass(1);
        var batters = UserManager.Instance.SquadData.Batters;
        Assert.Equal(11, batters.Count);

        game.StopServer();
        Open<SquadData>(game, club, squad => Assert.Equal(batters, squad.Batters));
    }

    [Fact]
    public void A_server_that_fails_founds_no_second_club()
    {
        using var game = TestGame.LoggedIn();
        var (user, club) = (UserManager.Instance.UserData!.ID, UserManager.Instance.ClubData!.ID);
        game.StopServer();
        Open<Server.Account.ManagerAccount>(game, user, static account => account.ClubId = Guid.Empty);
        game.StartServer();
        game.Press("Restart");
        game.SkipLogo();
        game.WaitFor("Something went wrong");

        game.StopServer();
        Open<Server.Account.ManagerAccount>(game, user, account => account.ClubId = club);
        game.StartServer();
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.ID);
    }

    /// <summary>In the database of the server, which has to stand still.</summary>
    private static void Open<T>(TestGame game, Guid id, Action<T> open) where T : class
    {
        using var store = new Store(new GameServerOptions { Folder = Path.Combine(game.Folder, "Server"), Clock = game.Clock });
        store.Run(work =>
        {
            open(work.Get<T>(id));
            return true;
        });
    }
}

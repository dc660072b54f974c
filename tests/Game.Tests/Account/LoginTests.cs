using Quendrix.Game.Core;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests.Account;

public class LoginTests
{
    private static readonly Dictionary<string, Action<SquadData>> faults = new()
    {
        ["a batter is missing"] = static squad => squad.Batters.RemoveAt(0),
        ["ten play"] = static squad => squad.LineUp.Find(static slot => slot.Role == SquadRole.Lineup)!.Role = SquadRole.Reserve9,
        ["a player has vanished"] = static squad => squad.Players.RemoveAt(0),
    };

    public static TheoryData<string> Faults => [.. faults.Keys];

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
    public void Days_with_a_login_are_counted()
    {
        using var game = TestGame.LoggedIn();
        using var sameDay = game.StartAgain();
        sameDay.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(1, sameDay.Stage.Services.Preferences.GetNumber("LogInCountNum"));
        sameDay.Clock.Advance(TimeSpan.FromDays(3));
        using var later = sameDay.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(2, later.Stage.Services.Preferences.GetNumber("LogInCountNum"));
    }

    [Theory, MemberData(nameof(Faults))]
    public void A_broken_squad_is_mended_on_both_sides(string fault)
    {
        using var game = TestGame.LoggedIn();
        var club = UserManager.Instance.ClubData!.ID;
        game.OnServer(work => faults[fault](work.Get<SquadData>(club)));
        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        later.WaitForAnswers();
        var batters = UserManager.Instance.SquadData.Batters;
        Assert.Empty(ValidationUtil.CheckSquad(UserManager.Instance.SquadData));
        later.OnServer(work =>
        {
            Assert.Empty(ValidationUtil.CheckSquad(work.Look<SquadData>(club)));
            Assert.Equal(batters, work.Look<SquadData>(club).Batters);
        });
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

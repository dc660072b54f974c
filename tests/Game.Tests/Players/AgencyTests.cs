using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Promoters;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Players;

/// <summary>A manager who makes his players famous.</summary>
public sealed class AgencyTests
{
    private static UserData User => UserManager.Instance.UserData!;

    private static SquadData Squad => UserManager.Instance.SquadData;

    private static PlayerData MostFamous => Squad.Players.MaxBy(static player => player.PlayerFame)!;

    [Fact]
    public void A_player_is_dragged_to_the_promoters_and_comes_back_famous()
    {
        using var game = Open();
        var player = MostFamous;
        var (cash, tokens, fame) = (User.money, User.goldCoin, player.PlayerFame);
        game.Drag(PlayerUtils.GetShortName(player), onto: "promoter 2");
        Assert.False(game.Shows("Fame "));
        game.Drag(PlayerUtils.GetShortName(player), onto: "promoter 1");
        game.Picture("agency-chosen");
        game.Press("Start");
        game.WaitFor($"Fame {fame} (+40)");
        game.Pass(1);
        game.Picture("agency-promoting");
        Assert.Equal((cash - fame, tokens - 2), (User.money, User.goldCoin));
        Assert.Equal(fame + 40, Squad.GetPlayerData(player.ID)!.PlayerFame);

        game.Clock.Advance(TimeSpan.FromDays(2));
        // As after a login on that day: a game that has to start anew asks nothing more.
        DataManager.Instance.SetServerTime(game.Clock.GetUtcNow().UtcDateTime);
        game.WaitUntil(static () => !UserManager.Instance.ClubData!.Promoter.Working);
        game.WaitFor("More people know");
        Assert.True(game.Shows("Drag a player here"));
        Assert.Equal(fame + 40, Squad.GetPlayerData(player.ID)!.PlayerFame);
    }

    /// <summary>The game was closed meanwhile. A player who was promoted can be sold at once.</summary>
    [Fact]
    public void A_promotion_that_ended_during_the_night_is_told_the_next_time()
    {
        using var before = Open();
        var player = MostFamous.ID;
        before.Drag(PlayerUtils.GetShortName(MostFamous), onto: "promoter 1");
        before.Press("Start");
        before.WaitFor("(+40)");
        Assert.NotNull(Contracts.WhyNotSell(Squad.GetPlayerData(player)!));
        before.Clock.Advance(TimeSpan.FromDays(3));

        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Null(Contracts.WhyNotSell(Squad.GetPlayerData(player)!));
        IPageMenu.Current!.OpenPage(Page.Agency);
        game.WaitFor("More people know");
    }

    [Fact]
    public void Promoters_who_are_called_off_take_the_fame_with_them()
    {
        using var game = Open();
        var (id, fame) = (MostFamous.ID, MostFamous.PlayerFame);
        game.Drag(PlayerUtils.GetShortName(MostFamous), onto: "promoter 1");
        game.Press("close", within: "promoter 1");
        Assert.True(game.Shows("Drag a player here"));
        game.Drag(PlayerUtils.GetShortName(MostFamous), onto: "promoter 1");
        game.Press("Start");
        game.Press("Call it off");
        game.Press("Yes");
        game.WaitFor("have stopped");
        Assert.Equal(fame, Squad.GetPlayerData(id)!.PlayerFame);
    }

    [Fact]
    public void Nobody_promotes_who_is_known_to_everybody()
    {
        using var game = Open();
        game.ChangeTeam(static (player, _) => player.PlayerFame = player.ShirtNumber == Squad.Players[0].ShirtNumber ? 1000 : 999);
        game.Pass(0.5f);
        game.Picture("agency-most-famous");
        Assert.All(game.Find<Agency>().All<TableRow<PlayerData>>(includeHidden: false),
            static row => Assert.Equal(row.Item.PlayerFame < 1000, row.IsCarried));
    }

    [Theory]
    [InlineData("A", "A")]
    [InlineData("A B", "A & B")]
    [InlineData("A B C", "A, B, & C")]
    public void The_famous_are_named_together(string names, string expected) => Assert.Equal(expected, PromotionClock.Join(names.Split(' ')));

    private static TestGame Open()
    {
        var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Agency);
        game.WaitUntil(game.Shows<Agency>);
        game.Pass(0.5f);
        return game;
    }
}

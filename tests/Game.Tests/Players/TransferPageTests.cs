using Quendrix.Game.Core;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Market;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Server.Players;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Players;

/// <summary>A manager who looks for players to buy.</summary>
public sealed class TransferPageTests
{
    private static UserData User => UserManager.Instance.UserData!;

    private static SquadData Squad => UserManager.Instance.SquadData;

    private static SpecialTransferPlayer Pool => UserManager.Instance.SpecialTransferPlayers!;

    [Fact]
    public void A_player_of_the_market_is_signed_from_his_card()
    {
        using var game = OpenMarket();
        var player = Offered(game)[0];
        var (cash, tokens) = (User.money, User.goldCoin);
        ShowCard(game, player);
        game.Picture("transfer-card");
        game.Press("Sign", within: nameof(PlayerViewPopup));
        game.Picture("transfer-question");
        var wages = (Squad.Players.Sum(static member => member.Wage) + player.Wage).FormatNumberToMillions(isPositiveOnly: false);
        Assert.True(game.Shows($"after each league match: {wages} with him. A match brings at least 54K."));
        game.Press("Yes");

        game.WaitUntil(game.Shows<PlayerSignedPopup>);
        game.Pass(1);
        game.Picture("transfer-signed");
        Assert.Equal((cash - player.MarketValue, tokens - player.TokenPrice, 21), (User.money, User.goldCoin, Squad.Players.Count));
        game.Press("Show player");
        game.WaitFor("Contract");
        Assert.True(game.Shows("Sell"));
        game.Find<PlayerViewPopup>().Dismiss();
        game.WaitFor($"Signed by {UserManager.Instance.ClubData!.Name}");
    }

    [Fact]
    public void Who_was_too_slow_is_told_and_pays_nothing()
    {
        using var game = OpenMarket();
        var (first, second) = (Offered(game)[0], Offered(game)[1]);
        var cash = User.money;
        ShowCard(game, first);
        game.Press("Sign", within: nameof(PlayerViewPopup));
        SellToRival(game, first);
        game.Press("Yes");
        game.WaitFor("Another club was quicker");
        game.Press("OK");
        game.WaitFor("Signed by");
        Assert.Equal((cash, 20), (User.money, Squad.Players.Count));

        RemoveFromMarket(game, second);
        PressRow(game, second);
        game.WaitFor("Another club was quicker");
        game.Press("OK");
        game.WaitUntil(() => !Offered(game).Exists(player => player.ID == second.ID));
    }

    [Fact]
    public void The_first_press_on_the_price_shows_the_cheapest()
    {
        using var game = OpenMarket();
        Assert.Equal(Offered(game).Max(static player => player.TokenPrice), First().TokenPrice);
        game.Press("Price", within: nameof(TransferScoutContent));
        game.Pass(0.3f);
        Assert.Equal(Offered(game).Min(static player => player.TokenPrice), First().TokenPrice);

        PlayerData First() => game.Find<TransferScoutContent>().All<TableRow<PlayerData>>(includeHidden: false).MaxBy(static row => row.WorldRect.Y)!.Item;
    }

    [Fact]
    public void Long_names_are_written_like_all_others_in_the_market()
    {
        using var game = OpenMarket();
        Offered(game)[0].LastName = "Hettiarachchi";
        UserManager.Instance.TellChange();
        game.WaitFor("HETTIARACHCHI");
        game.Picture("transfer-names");
        game.Resize(1024, 768);
        game.Pass(0.5f);
        Assert.Empty(game.CutTexts);
    }

    [Fact]
    public void A_market_that_has_closed_says_so_and_can_be_asked_again()
    {
        using var game = OpenMarket();
        var league = UserManager.Instance.ClubData!.LeagueID;
        var end = DateTime.MinValue;
        game.OnServer(work => (end, work.Get<League>(league).End) = (work.Look<League>(league).End, work.Now));
        game.Press("Premium", within: "Tabs");
        game.Press("Market", within: "Tabs");
        game.WaitFor("opens when the season begins");
        game.Picture("transfer-closed");
        game.OnServer(work => work.Get<League>(league).End = end);
        game.Press("Try again");
        game.WaitUntil(game.Shows<TransferPrice>);
    }

    [Fact]
    public void Premium_players_come_and_go_for_tokens()
    {
        using var game = OpenPage();
        game.ChangeUser(static user => user.goldCoin = 500);
        Refresh(game);
        var first = Pool.Players[0];
        game.Press("Other players");
        game.Picture("transfer-refresh");
        game.Press("Other players", within: nameof(RefreshTransferPlayerPopup));
        game.WaitUntil(() => Pool.Players[0].ID != first.ID);
        Assert.Equal(495, User.goldCoin);

        var (second, other) = (Pool.Players[0], Pool.Players[1]);
        game.Find<Transfer>().All<TransferPremiumNode>().First().First<TextButton>()!.Click();
        game.Pass(0.5f);
        game.Press("Yes");
        game.WaitUntil(game.Shows<PlayerSignedPopup>);
        game.Press("OK");
        Assert.Equal((495 - second.TokenPrice, true), (User.goldCoin, Squad.IsInSquad(second.ID)));
        Assert.True(game.Shows($"{other.TokenPrice + 5}"));
    }

    /// <summary>He would pay for losing players whom he hasn't even seen.</summary>
    [Fact]
    public void Nobody_is_asked_about_other_players_when_new_ones_have_just_come()
    {
        using var game = OpenPage();
        game.OnServer(static work => work.Get<SpecialTransferPlayer>(UserManager.Instance.ClubData!.ID).LastResetDate = work.Now.AddDays(-3).AddSeconds(5));
        Pool.LastResetDate = DataManager.Instance.ServerTime.AddDays(-3).AddSeconds(5);
        game.Press("Other players");
        game.WaitFor("Look for other players?");
        var old = Pool;
        game.WaitUntil(() => Pool != old);
        game.WaitUntil(() => !game.Shows("Look for other players?"));
    }

    [Fact]
    public void Nobody_watches_a_video_in_vain()
    {
        using var game = OpenPage();
        Pool.VideosLeft = 0;
        game.Press("Other players");
        Assert.True(game.Shows("once the countdown has ended"));
        Assert.False(game.Find<TextButton>("Watch a video").Interactable);
    }

    [Theory]
    [InlineData(0, 500, "You need")]
    [InlineData(9000, 0, "Finish your manager's tasks")]
    [InlineData(9000, 500, "Your squad is full")]
    public void Who_cant_have_a_player_learns_why(int cash, int tokens, string reason)
    {
        using var game = OpenMarket();
        game.ChangeUser(user => (user.money, user.goldCoin) = (cash, tokens));
        if (reason.Contains("full")) game.OnServer(static work =>
        {
            var squad = work.Get<SquadData>(UserManager.Instance.ClubData!.ID);
            while (squad.Players.Count < 25)
            {
                var player = SquadData.Clone(squad.Players[0]);
                player.ID = Guid.NewGuid();
                squad.LineUp.Add(new UnitLineUp { PlayerID = player.ID, Role = SquadRole.Substitute1 + squad.Players.Count - 11 });
                squad.Players.Add(player);
            }
        });
        Refresh(game);
        ShowCard(game, Offered(game)[0]);
        game.Press("Sign", within: nameof(PlayerViewPopup));
        game.WaitFor(reason);
        Assert.False(game.Shows("Yes"));
    }

    private static TestGame OpenPage()
    {
        var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Transfer);
        game.WaitUntil(game.Shows<Transfer>);
        return game;
    }

    private static TestGame OpenMarket()
    {
        var game = OpenPage();
        game.Press("Market", within: "Tabs");
        game.WaitUntil(() => Offered(game).Count > 0);
        return game;
    }

    private static List<PlayerData> Offered(TestGame game) => [.. game.Find<TransferScoutContent>().First<Table<PlayerData>>()!.List.Items];

    private static void ShowCard(TestGame game, PlayerData player)
    {
        PressRow(game, player);
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Pass(0.5f);
    }

    private static void PressRow(TestGame game, PlayerData player) =>
        game.Find<TransferScoutContent>().First<Table<PlayerData>>()!.RowClicked!(player);

    /// <summary>The game hears what has changed on the server by a new login's worth of records.</summary>
    private static void Refresh(TestGame game)
    {
        var isThere = false;
        var user = User.ID;
        game.OnServer(work => User.ItemCounts = work.Look<Server.Account.ManagerAccount>(user).User.ItemCounts);
        Quendrix.Game.Net.NetworkController.Instance.GetSquadData(Squad.ID).Then(_ => isThere = true);
        game.WaitUntil(() => isThere);
    }

    private static void SellToRival(TestGame game, PlayerData player) => game.OnServer(work =>
    {
        var league = work.Look<League>(UserManager.Instance.ClubData!.LeagueID);
        work.Get<TransferMarket>(league.ID).Offers.Find(offer => offer.Player.ID == player.ID)!.Buyer =
            new TransferPlayerData { PlayerID = player.ID, ClubName = work.Look<ClubData>(league.Bots[0]).Name };
    });

    private static void RemoveFromMarket(TestGame game, PlayerData player) => game.OnServer(work =>
        work.Get<TransferMarket>(UserManager.Instance.ClubData!.LeagueID).Offers.RemoveAll(offer => offer.Player.ID == player.ID));
}

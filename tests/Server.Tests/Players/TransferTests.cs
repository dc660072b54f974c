using Quendrix.Model.Players;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Players;

namespace Quendrix.Server.Tests.Players;

/// <summary>Players who come and go, as asked for by games that may lie.</summary>
public sealed class TransferTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public async Task Who_is_bought_costs_what_was_said_and_sits_on_the_bench()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var (cash, tokens) = (ada.Cash, ada.Tokens);
        var player = (await ada.LookAtMarket()).MinBy(player => player.MarketValue)!;

        await ada.Buy(player);

        Assert.Equal((cash - player.MarketValue, tokens - player.TokenPrice), (ada.Cash, ada.Tokens));
        Assert.Equal(21, ada.Squad.Players.Count);
        Assert.Empty(ValidationUtil.CheckSquad(ada.Squad));
        Assert.DoesNotContain(await ada.LookAtMarket(), other => other.ID == player.ID);
        Assert.Equal("already_purchased", await ada.Fail("BuyTransferPlayer", ada.BuyRequest(player)));
    }

    [Fact]
    public async Task Who_played_the_tutorial_is_joined_by_one_good_player_for_nothing()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        Assert.Equal("already_purchased", await ada.Fail("BuyTutorialTransferPlayer", new { ClubID = ada.Club.ID }));
        server.Read(work => work.ManagerOf(ada.Club.ID)!.HasFan = true);
        await ada.Enter();
        var (cash, best) = (ada.Cash, ada.Squad.Players.Max(static player => player.CA));

        await ada.Ask<TutorialPurchaseReply>("BuyTutorialTransferPlayer", new { ClubID = ada.Club.ID });

        Assert.Equal(cash, ada.Cash);
        Assert.Equal(21, ada.Squad.Players.Count);
        Assert.True(ada.Squad.Players.Max(static player => player.CA) > best);
        Assert.Equal("already_purchased", await ada.Fail("BuyTutorialTransferPlayer", new { ClubID = ada.Club.ID }));
    }

    [Fact]
    public async Task No_two_premium_players_can_be_taken_for_each_other()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        server.Read(work =>
        {
            var pool = PremiumPool.Get(work, ada.Club);
            for (var i = 0; i < 200; i++)
            {
                PremiumPool.Renew(work, pool, ada.Club);
                Assert.Distinct(pool.Players.Select(PlayerUtils.GetShortName));
                Assert.Distinct(pool.Players.Select(static player => player.ShirtNumber));
            }
            return true;
        });
    }

    [Fact]
    public async Task Of_two_managers_who_want_the_same_player_one_gets_him()
    {
        using var ada = await ManagerOfPlayers.Begin(server, "one");
        using var grace = await ManagerOfPlayers.Begin(server, "two");
        Assert.Equal(ada.Club.LeagueID, grace.Club.LeagueID);
        var player = (await grace.LookAtMarket()).MinBy(player => player.MarketValue)!;
        await ada.Buy(player);
        Assert.Equal("already_purchased", await grace.Fail("BuyTransferPlayer", grace.BuyRequest(player)));
    }

    [Fact]
    public async Task Nobody_gets_what_he_cant_pay_or_has_no_room_for()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var dear = (await ada.LookAtMarket()).MaxBy(player => player.MarketValue)!;
        await ada.Earn(dear.MarketValue - ada.Cash - 1, tokens: 1000);
        Assert.Equal("error_cash", await ada.Fail("BuyTransferPlayer", ada.BuyRequest(dear)));
        await ada.Earn(100_000, tokens: dear.TokenPrice - 1 - ada.Tokens);
        Assert.Equal("error_tokens", await ada.Fail("BuyTransferPlayer", ada.BuyRequest(dear)));
        Assert.Equal("error_tokens", await ada.Fail("BuySpecialTransferPlayer", new { ClubID = ada.Club.ID, PlayerID = ada.Premium[0].ID }));

        await ada.Earn(0, tokens: 5000);
        await ada.Earn(-1 - ada.Cash, tokens: 0);
        Assert.Equal("error_debts", await ada.Fail("BuySpecialTransferPlayer", new { ClubID = ada.Club.ID, PlayerID = ada.Premium[0].ID }));
        await ada.Earn(100_000, tokens: 0);
        foreach (var player in (await ada.LookAtMarket()).Take(4)) await ada.Buy(player);
        await ada.BuyPremium(ada.Premium[0]);
        Assert.Empty(ValidationUtil.CheckSquad(ada.Squad));
        Assert.Equal("no_space_squad", await ada.Fail("BuyTransferPlayer", ada.BuyRequest((await ada.LookAtMarket())[0])));
        Assert.Equal("no_space_squad", await ada.Fail("BuySpecialTransferPlayer", new { ClubID = ada.Club.ID, PlayerID = ada.Premium[0].ID }));
    }

    [Fact]
    public async Task The_market_lives()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var (seen, sold) = (new HashSet<Guid>(), new HashSet<string>());
        for (var hour = 0; hour < 7 * 24; hour += 12)
        {
            var market = await ada.Ask<TransferListReply>("GetTransferPlayer", new { LeagueID = ada.Club.LeagueID });
            Assert.Equal(20, market.TransferPlayers.Count);
            seen.UnionWith(market.TransferPlayers.Select(player => player.ID));
            foreach (var sale in market.SoldPlayers)
            {
                sold.Add(sale.ClubName);
                var view = await ada.Ask<PlayerViewReply>("GetTransferPlayerView",
                    new { sale.PlayerID, ada.Club.LeagueID, ClubID = ada.Club.ID, IsPremium = false });
                Assert.Equal(sale.PlayerID, view.PlayerView.ID);
            }
            server.Clock.Advance(TimeSpan.FromHours(12));
        }
        Assert.InRange(seen.Count, 60, 140);
        Assert.InRange(sold.Count, 5, 13);
    }

    [Fact]
    public async Task The_line_up_closes_its_ranks_when_its_players_are_sold()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        while (ada.Squad.Players.Count > ValidationUtil.MIN_PLAYER_IN_SQUAD)
        {
            var (cash, player) = (ada.Cash, ada.Squad.GetPlayerData(ada.Squad.Bolwers[0])!);
            await ada.Sell(player);
            Assert.Equal(cash + player.SellingPrice, ada.Cash);
            Assert.Empty(ValidationUtil.CheckSquad(ada.Squad));
        }
        Assert.Equal("minimum_squad_reached", await ada.Fail("SellPlayer", ada.Request(ada.Squad.Players[0])));
    }

    [Fact]
    public async Task Nobody_is_sold_twice()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var player = ada.Squad.Players.MaxBy(static player => player.SellingPrice)!;
        await ada.Sell(player);
        var (cash, count) = (ada.Cash, ada.Squad.Players.Count);
        Assert.Equal("error_player_gone", await ada.Fail("SellPlayer", ada.Request(player)));
        await ada.Enter();
        Assert.Equal((cash, count), (ada.Cash, ada.Squad.Players.Count));
        Assert.Single(await ada.LookAtMarket(), other => (other.FirstName, other.LastName) == (player.FirstName, player.LastName));
    }

    [Fact]
    public async Task Each_newcomer_can_sign_a_star_at_once()
    {
        for (var i = 0; i < 5; i++)
        {
            using var ada = await ManagerOfPlayers.Begin(server, $"device {i}");
            var star = ada.Premium.FindAll(player => player.TokenPrice <= ada.Tokens).MaxBy(static player => player.CA)!;
            Assert.InRange(ada.Squad.Players.Count(player => player.CA > star.CA), 0, 2);
            await ada.BuyPremium(star);
        }
    }

    [Fact]
    public async Task Premium_players_get_dearer_and_are_renewed_for_tokens_or_a_few_videos()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        await ada.Earn(0, tokens: 1000);
        var (tokens, first, second) = (ada.Tokens, ada.Premium[0], ada.Premium[1]);
        await ada.BuyPremium(first);
        Assert.Equal("error_premium_gone", await ada.Fail("BuySpecialTransferPlayer", new { ClubID = ada.Club.ID, PlayerID = first.ID }));
        await ada.BuyPremium(second);
        Assert.Equal(tokens - first.TokenPrice - second.TokenPrice - 5, ada.Tokens);

        tokens = ada.Tokens;
        foreach (var price in new[] { 5, 10, 20, 40, 40 })
        {
            await ada.RefreshPremium(byToken: true);
            Assert.Equal(tokens -= price, ada.Tokens);
        }
        await ada.RefreshPremium(byToken: false);
        Assert.Equal(tokens, ada.Tokens);
        for (var day = 1; day < 3; day++)
        {
            server.Clock.Advance(TimeSpan.FromHours(day == 1 ? 24 : 20));
            await ada.RefreshPremium(byToken: false);
        }
        Assert.Equal("error_premium_videos", await ada.Fail("RegenerateSpecialTransferPlayer", new { ClubID = ada.Club.ID, RefreshByToken = false }));

        server.Clock.Advance(TimeSpan.FromDays(3));
        var pool = (await ada.Ask<SpecialTransferReply>("GetSpecialTransferPlayer", new { ClubID = ada.Club.ID })).SpecialTransferPlayer;
        Assert.Equal((0, 0, 4, 3), (pool.BoughtCount, pool.ResetCount, pool.Players.Count, pool.VideosLeft));
    }

    public void Dispose() => server.Dispose();
}

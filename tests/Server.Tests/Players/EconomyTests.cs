using Quendrix.Model.Players;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Balance;

namespace Quendrix.Server.Tests.Players;

/// <summary>A club lives on its players, but nobody gets rich by sending them round in circles.</summary>
public sealed class EconomyTests : IDisposable
{
    /// <summary>What the shop gives for a token at the most, in times the base money.</summary>
    private const decimal CashForToken = 0.3m;

    /// <summary>What a careful manager keeps for contracts to renew.</summary>
    private const decimal Reserve = 1000;

    private readonly TestServer server = new();

    /// <summary>The best chance of a day, for some weeks. What the squad would bring counts as money.</summary>
    [Theory]
    [InlineData("buy and sell")]
    [InlineData("buy, renew and sell")]
    [InlineData("promote and sell")]
    [InlineData("refresh and resell")]
    public async Task No_trick_gains(string trick)
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        await ada.Earn(50_000, 2000);
        for (var day = 0; day < 12; day += 2)
        {
            var before = GetMoney(ada) + ada.Squad.Players.Sum(player => player.SellingPrice);
            var player = trick switch
            {
                "promote and sell" => await Promote(ada),
                "refresh and resell" => await BuyPremium(ada),
                _ => await Buy(ada),
            };
            if (trick == "buy, renew and sell" && player.ContractDuration <= 2 && player.Age < player.RetireAge) await ada.Renew(player);
            await ada.Sell(player);
            var after = GetMoney(ada) + ada.Squad.Players.Sum(player => player.SellingPrice);
            Assert.True(after < before, $"On day {day} {before} became {after}.");
            if (ada.Squad.Players.Count < 20) await Buy(ada);
            server.Clock.Advance(TimeSpan.FromDays(2));
            await ada.Enter();
        }
    }

    /// <summary>Youngsters come for nothing when contracts end. To sell one, somebody cheap has to fill his place.</summary>
    [Fact]
    public async Task Letting_all_contracts_end_is_no_business()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        await ada.Earn(50_000, 2000);
        await ada.Change((_, squad) => squad.Players.ForEach(player => player.ContractDuration = 1));
        server.Clock.Advance(TimeSpan.FromDays(28));
        await ada.EnterSeason();
        Assert.All(ada.Squad.Players, player => Assert.InRange(player.Age, 18, 21));

        while (ada.Squad.Players.FindAll(player => player.Age <= 21).MaxBy(player => player.SellingPrice) is { SellingPrice: > 0 } youngster)
        {
            var before = GetMoney(ada);
            await ada.Buy((await ada.LookAtMarket()).MinBy(player => player.MarketValue + player.TokenPrice * CashForToken * GetBaseMoney(ada))!);
            await ada.Sell(youngster);
            Assert.True(GetMoney(ada) < before, $"{before} became {GetMoney(ada)}.");
            server.Clock.Advance(TimeSpan.FromDays(1));
            await ada.Enter();
        }
    }

    /// <summary>The club gets no more than its matches bring. It sells nothing but what is left over.</summary>
    [Fact]
    public async Task Buying_selling_and_renewing_keep_a_club_alive_for_two_seasons()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        var (strength, poorest) = (Rate(ada), ada.Cash);
        for (var week = 1; week <= 8; week++)
        {
            foreach (var ending in ada.Squad.Players.FindAll(player => player.ContractDuration == 1 && player.Age < player.RetireAge))
                await ada.Renew(ending);
            await Strengthen(ada);
            poorest = Math.Min(poorest, ada.Cash);

            server.Clock.Advance(TimeSpan.FromDays(7));
            if (week % 4 == 0) await ada.EnterSeason();
            else await ada.Enter();
            poorest = Math.Min(poorest, ada.Cash);
        }
        Assert.InRange(poorest, 0, 3000);
        Assert.InRange(ada.Cash, 500, 20_000);
        Assert.InRange(Rate(ada), strength, strength * 1.2);
    }

    /// <summary>Its wages are paid and its matches played, and those of a season bring it nearer to the black.</summary>
    [Fact]
    public async Task A_club_in_debt_can_sign_nobody_and_lives_on()
    {
        using var ada = await ManagerOfPlayers.Begin(server);
        await ada.Change(static (user, squad) =>
        {
            user.money = -5000;
            squad.Players.ForEach(static player => player.ContractDuration = 1);
        });
        Assert.Equal("error_debts", await ada.Fail("BuyTransferPlayer", ada.BuyRequest((await ada.LookAtMarket())[0])));
        Assert.Equal("error_debts", await ada.Fail("ExtendPlayerContract",
            ada.Request(ada.Squad.Players.Find(static player => player.Age < player.RetireAge)!)));

        for (var season = 0; season < 3; season++)
        {
            server.Clock.Advance(TimeSpan.FromDays(28));
            await ada.EnterSeason();
            Assert.Empty(ValidationUtil.CheckSquad(ada.Squad));
        }
        Assert.InRange(ada.Cash, -4900, -1000);
    }

    public void Dispose() => server.Dispose();

    /// <summary>Buys the best player whom the club can afford, and sells the worst for him.</summary>
    private static async Task Strengthen(ManagerOfPlayers manager)
    {
        var worst = manager.Squad.Players.MinBy(player => player.CA)!;
        var better = (await manager.LookAtMarket()).Where(player => player.MarketValue < manager.Cash - Reserve && player.TokenPrice <= manager.Tokens)
            .MaxBy(player => player.CA);
        if (better == null || better.CA <= worst.CA) return;
        await manager.Buy(better);
        if (manager.Squad.Players.Count > 18) await manager.Sell(worst);
    }

    private static async Task<PlayerData> Buy(ManagerOfPlayers manager)
    {
        var player = (await manager.LookAtMarket()).MaxBy(player => player.SellingPrice / (player.MarketValue + player.TokenPrice))!;
        await manager.Buy(player);
        return player;
    }

    private static async Task<PlayerData> BuyPremium(ManagerOfPlayers manager)
    {
        await manager.RefreshPremium(byToken: false);
        var player = manager.Premium.MaxBy(player => player.SellingPrice / player.TokenPrice)!;
        await manager.BuyPremium(player);
        return player;
    }

    private async Task<PlayerData> Promote(ManagerOfPlayers manager)
    {
        var player = manager.Squad.Players.MaxBy(player => player.SellingPrice)!;
        await manager.Promote(player);
        var (cash, tokens) = (manager.Cash, manager.Tokens);
        server.Clock.Advance(TimeSpan.FromDays(2));
        await manager.Enter();
        // What matches pay meanwhile comes without promoters too.
        await manager.Earn(cash - manager.Cash, tokens - manager.Tokens);
        return player;
    }

    private static double Rate(ManagerOfPlayers manager) =>
        manager.Squad.Players.Select(player => player.CA).OrderDescending().Take(11).Average();

    private static decimal GetMoney(ManagerOfPlayers manager) => manager.Cash + manager.Tokens * CashForToken * GetBaseMoney(manager);

    private static decimal GetBaseMoney(ManagerOfPlayers manager) => (decimal)Money.BaseMoneyPerLeagueLevel[manager.Club.ClubLevel];
}

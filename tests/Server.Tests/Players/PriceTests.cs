using Quendrix.Model.Players;
using Quendrix.Server.Balance;
using Quendrix.Server.Players;

namespace Quendrix.Server.Tests.Players;

public sealed class PriceTests
{
    private const double CashForToken = 0.5;

    [Fact]
    public void In_no_league_can_a_player_be_sold_for_what_he_cost()
    {
        foreach (var (level, baseMoney) in Money.BaseMoneyPerLeagueLevel)
        {
            var scout = new Scout(new Random(level), level);
            for (var i = 0; i < 500; i++)
            {
                var player = scout.Find();
                Transfers.SetPrices(player);
                Assert.True(player.SellingPrice < player.MarketValue);

                // Premium players cost tokens, and the shop has cash for those.
                var premium = scout.FindPremium();
                Assert.True((double)premium.SellingPrice < premium.TokenPrice * CashForToken * baseMoney,
                    $"level {level}: {premium.SellingPrice} for {premium.TokenPrice}");
            }
        }
    }

    [Fact]
    public void An_average_squad_costs_a_like_part_of_the_pay_in_every_league()
    {
        foreach (var (level, baseMoney) in Money.BaseMoneyPerLeagueLevel)
        {
            var player = new PlayerData { Age = 25, RetireAge = 35, ContractDuration = 3, CA = Squads.Quality(level).GetCAFromPercent(50) };
            Transfers.SetPrices(player);
            Assert.InRange((double)player.Wage * 20 / (baseMoney * (double)Money.MatchReward), 0.75, 0.95);
        }
    }

    [Fact]
    public void Nobody_pays_for_a_player_whose_contract_ends()
    {
        var player = new PlayerData { Age = 25, RetireAge = 35, ContractDuration = 1, CA = 600 };
        Transfers.SetPrices(player);
        Assert.Equal(0, player.SellingPrice);
        (player.ContractDuration, player.Age) = (3, 35);
        Transfers.SetPrices(player);
        Assert.Equal(0, player.SellingPrice);
    }
}

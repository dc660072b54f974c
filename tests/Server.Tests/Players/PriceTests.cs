using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Server.Balance;
using Quendrix.Server.Players;

namespace Quendrix.Server.Tests.Players;

public sealed class PriceTests
{
    /// <summary>What the shop gives for one at the most, in times the base money.</summary>
    private static readonly double cashForToken = Money.Items.BaseCashPerLevel
        * Money.Items.InAppItemPackage!.Values.Where(static pack => pack.ItemType == InAppItemType.Cash).Max(static pack => (double)pack.Amount / pack.Cost);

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
                var premium = scout.FindPremium(rank: i % Transfers.PremiumPlayers);
                Signings.Bind(premium, DateTime.UtcNow);
                Assert.True((double)premium.SellingPrice < premium.TokenPrice * cashForToken * baseMoney,
                    $"level {level}: {premium.SellingPrice} for {premium.TokenPrice}");
            }
        }
    }

    [Fact]
    public void Prizes_pay_an_average_squad_in_low_leagues_and_a_third_of_one_in_the_highest()
    {
        var shares = Money.BaseMoneyPerLeagueLevel.Select(static league =>
        {
            var player = new PlayerData { Age = 25, RetireAge = 35, ContractDuration = 3, CA = Squads.Quality(league.Key).GetCAFromPercent(50) };
            Transfers.SetPrices(player);
            return player.Wage * 20 / ((decimal)league.Value * Money.MatchReward);
        }).ToList();
        Assert.Equal(shares.Order(), shares);
        Assert.InRange(shares[0], 0.75m, 0.95m);
        Assert.InRange(shares[^1], 2.5m, 3.5m);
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

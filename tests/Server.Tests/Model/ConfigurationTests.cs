using Newtonsoft.Json;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Finance;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;

namespace Quendrix.Server.Tests.Model;

public class ConfigurationTests
{
    [Theory]
    [InlineData(-5, null)]
    [InlineData(999, "Bronze")]
    [InlineData(1000, "Silver")]
    [InlineData(4999, "Silver")] // Gold holds it too, but comes later
    [InlineData(1_000_000, "Gold")]
    [InlineData(3_000_000_000, null)] // an open range ends where 32 bits do
    public void Fame_earns_the_first_tier_that_holds_it(long fame, string? tier)
    {
        var config = JsonConvert.DeserializeObject<ClubFameConfig>("""
            {
              "ClubTier": {
                "Silver": {"Lower": 1000, "Upper": 4999},
                "Gold": {"Lower": 4000, "Upper": -1},
                "Bronze": {"Lower": 0, "Upper": 999}
              }
            }
            """)!;

        Assert.Equal(tier, config.GetClubTier(fame));
    }

    [Theory]
    [InlineData(2, 150)]
    [InlineData(3, 200)]
    [InlineData(7, 200)] // beyond the table
    public void Base_money_follows_the_level(int level, double money) =>
        Assert.Equal(money, new OrderedDictionary<int, double> { [1] = 100, [2] = 150, [3] = 200 }.GetBaseMoneyByLevel(level));

    [Fact]
    public void Win_bonus_grows_with_its_level() => Assert.Equal(1500m, BaseMoney.GetWinBonusValue(1000, 0.5, 3));

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 2)]
    [InlineData(5, 4)] // not listed: the dearest
    public void Injuries_cost_health_packs(int days, int packs) =>
        Assert.Equal(packs, Items.GetRequiredHealthPackForInjury(days));

    [Theory]
    [InlineData(5, 1)]
    [InlineData(15, 2)]
    [InlineData(40, 0)] // out of reach
    public void Lost_morale_costs_boosters(int morale, int boosters) =>
        Assert.Equal(boosters, Items.GetRequiredMoralePackToRecover(morale));

    [Theory]
    [InlineData(0, 10)]
    [InlineData(2, 50)]
    [InlineData(9, 50)]
    public void Refreshes_of_the_premium_pool_get_dearer(int refresh, int tokens) =>
        Assert.Equal(tokens, new SpecialPlayerTransferConfig { ResetRateCost = [10, 20, 50] }.GetRefreshRateCost(refresh));

    [Fact]
    public void One_event_pack_is_on_offer()
    {
        var friday = new DateTime(2030, 3, 1);
        var offers = new SpecialPackOffers(new()
        {
            [SpecialPackType.StarterPack] = [],
            [SpecialPackType.EventPack] =
                Packs("Halloween 2030 Pack 2", "Weekends Pack one", "Weekends Pack 1", "Weekends Pack 2"),
        });

        offers.SetAvailableWeekendPack(3, friday, friday.AddDays(3));
        Assert.Empty(offers.SpecialPacks);

        offers.SetAvailableWeekendPack(2, friday, friday.AddDays(3));
        offers.SetAvailableEventPack("Halloween", friday, friday.AddDays(8));
        var pack = Assert.Single(offers.SpecialPacks).Value;
        Assert.Equal(("Weekends Pack 2", friday, 3), (pack.Name, pack.StartCampaignDate, pack.TotalCampaignDay));
    }

    [Fact]
    public void Alliance_rewards_are_summed_up_by_place()
    {
        var summary = new AllianceRewardSummarizedConfig(JsonConvert.DeserializeObject<AllianceRewardConfig>("""
            {
              "TournamentReward": {
                "2": {"Token": 1, "HealthPacks": 2, "RestPacks": 3, "MoralePacks": 4, "Fund": 5},
                "1": {"Token": 9}
              },
              "TournamentSpecialReward": {"OrangeTrophy": 7}
            }
            """)!);

        Assert.Equal([2, 1], summary.AllianceRewardPlaces.Keys);
        var second = summary.AllianceRewardPlaces[2];
        Assert.Equal((1, 2, 3, 4, 5), (second.goldBars, second.healthPacks, second.restPacks, second.moralePacks, second.fund));
        var trophies = summary.trophyRewardConfig;
        Assert.Equal((7, 0), (trophies.GoldBarPerOrangeTrophy, trophies.GoldBarPerPurpleTrophy));
    }

    private static InAppItemConfig Items => JsonConvert.DeserializeObject<InAppItemConfig>("""
        {
          "HealthPackEffectValue": [
            {"Day": 1, "HealthPackUsed": 1}, {"Day": 3, "HealthPackUsed": 2}, {"Day": 7, "HealthPackUsed": 4}
          ],
          "MoralePackEffectValue": [
            {"Effect": 10, "MoralePackUsed": 1}, {"Effect": 30, "MoralePackUsed": 3}, {"Effect": 20, "MoralePackUsed": 2}
          ]
        }
        """);

    private static List<SpecialPack> Packs(params string[] names) => [.. names.Select(name => new SpecialPack { Name = name })];
}

using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Server.Balance;

/// <summary>What the shops sell and give away. Special packs cost about half of what the same things cost otherwise.</summary>
public static class Shops
{
    /// <summary>For coming by a friend's invitation.</summary>
    public static readonly Goods Invitation = new() { Tokens = 20, HealthPacks = 3, RestPacks = 20 };

    private const int StarterDays = 7;

    /// <summary>The feasts that begin in this year, with a pack each.</summary>
    public static (string Pack, DateTime First, DateTime Last)[] FindFeasts(int year)
    {
        var thanksgiving = Day(11, 22);
        while (thanksgiving.DayOfWeek != DayOfWeek.Thursday) thanksgiving = thanksgiving.AddDays(1);
        return
        [
            ("Halloween Pack", Day(10, 25), Day(11, 1)),
            ("Thanksgiving Pack", thanksgiving, thanksgiving),
            ("Black Friday Pack", thanksgiving.AddDays(1), thanksgiving.AddDays(3)),
            ("Cyber Monday Pack", thanksgiving.AddDays(4), thanksgiving.AddDays(5)),
            ("Christmas Pack", Day(12, 20), Day(12, 25)),
            ("Christmas Boxing Pack", Day(12, 26), Day(12, 29)),
            ("New Year Pack", Day(12, 30), Day(12, 30).AddDays(3)),
        ];

        DateTime Day(int month, int day) => new(year, month, day, 0, 0, 0, DateTimeKind.Utc);
    }

    /// <summary>Of each there is one to a manager, each time that it is on offer. One without a price is a present.</summary>
    /// <param name="joined">When the manager came: his starter pack is on offer from then on.</param>
    /// <param name="baseMoney">Of the league level that his club plays in.</param>
    public static Dictionary<SpecialPackType, List<SpecialPack>> MakeSpecialPacks(DateTime joined, double baseMoney)
    {
        var starter = Pack("Welcome Pack", 25, cash: 10, health: 10, morale: 10, rest: 60);
        (starter.PackType, starter.StartCampaignDate, starter.TotalCampaignDay) = (SpecialPackType.StarterPack, joined, StarterDays);
        return new()
        {
            [SpecialPackType.StarterPack] = [starter],
            [SpecialPackType.EventPack] =
            [
                Pack("Weekends Pack 1", 20, cash: 10, rest: 80),
                Pack("Weekends Pack 2", 18, cash: 10, health: 15),
                Pack("Weekends Pack 3", 18, cash: 10, morale: 15),
                Pack("Weekends Pack 4", 22, cash: 25),
                Pack("Halloween Pack 1", 40, cash: 20, health: 10, morale: 20, rest: 40),
                Pack("Thanksgiving Pack 1", 0, morale: 3, rest: 20),
                Pack("Black Friday Pack 1", 60, cash: 50, health: 20, rest: 100),
                Pack("Cyber Monday Pack 1", 35, health: 20, morale: 20, rest: 80),
                Pack("Christmas Pack 1", 45, cash: 25, health: 15, morale: 15, rest: 60),
                Pack("Christmas Boxing Pack 1", 30, cash: 10, morale: 15, rest: 100),
                Pack("New Year Pack 1", 0),
            ],
        };

        SpecialPack Pack(string name, int tokens, int cash = 0, int health = 0, int morale = 0, int rest = 0) => new()
        {
            ID = name.Replace(" ", "").ToLowerInvariant(),
            Name = name,
            PackType = SpecialPackType.EventPack,
            PackItem = new[]
            {
                (InAppItemType.Cash, (int)(cash * baseMoney * Money.Items.BaseCashPerLevel)), (InAppItemType.HealthPack, health),
                (InAppItemType.MoralePack, morale), (InAppItemType.RestPack, rest),
            }.Where(static item => item.Item2 > 0).ToDictionary(),
            Price = tokens,
            BuyLimit = 1,
            CountryTier = 1,
            Active = true,
        };
    }

    /// <summary>What a sponsor gives.</summary>
    /// <param name="baseMoney">Of the league level that the club plays in.</param>
    public static SponsorRewardData MakeSponsorReward(Random random, double baseMoney) => new()
    {
        Cash = (int)(baseMoney * random.Next(4, 9) / 10),
        Tokens = random.Next(1, 3),
        RestPacks = random.Next(2, 7),
        HealthPacks = random.Next(0, 2),
        MoralePacks = random.Next(0, 2),
    };
}

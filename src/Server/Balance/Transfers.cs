using Quendrix.Model.Finance;
using Quendrix.Model.Players;

namespace Quendrix.Server.Balance;

/// <summary>
/// What players cost. Their value grows with ability faster than the base money does from league to league: stars of high leagues want to be
/// paid by a crowd, and their wages grow a little faster still. Clubs get half of it when they sell: buying only to sell never pays.
/// </summary>
public static class Transfers
{
    /// <summary>The seasons that a renewal adds. Contracts that run longer than these can wait.</summary>
    public const int Renewal = 2;

    /// <summary>For so many days after a player has signed, other clubs pay less for him than the contract costs.</summary>
    public const int NewContractDays = World.League.Days;

    /// <summary>The parts of his value.</summary>
    private const double RenewalPrice = 0.15, SalePrice = 0.5, SalePriceOfNewContract = 0.1;

    /// <summary>How many are for sale in a league, how long each stays, and how often a rival comes first.</summary>
    public const int Offers = 20;
    public const double ShortestOffer = 0.5, LongestOffer = 3;
    public const double RivalChance = 0.35;

    /// <summary>Nobody gets more famous than that.</summary>
    public const int MostFame = 1000;

    /// <summary>The premium players that a club is offered.</summary>
    public static readonly SpecialPlayerTransferConfig PremiumPool =
        new() { DayToResetPool = 3, ResetRateCost = [5, 10, 20, 40], PriceIncreasePerReset = 5 };

    public const int PremiumPlayers = 4;

    /// <summary>Refreshes of the premium players for a video, until new ones come by themselves.</summary>
    public const int PremiumVideos = 3;

    public static readonly PromoterConfig Promoters = new()
    {
        SlotAvailable = new() { [0] = new() { Upper = -1 }, [1] = new() { Lower = 500, Upper = -1 }, [2] = new() { Lower = 1500, Upper = -1 } },
        Price = new()
        {
            ["Unknown"] = new() { Token = 2, MultiplyCashBy = 1 },
            ["Local"] = new() { Token = 3, MultiplyCashBy = 1 },
            ["National"] = new() { Token = 5, MultiplyCashBy = 1 },
            ["Worldwide"] = new() { Token = 8, MultiplyCashBy = 1 },
            ["Superstar"] = new() { Token = 12, MultiplyCashBy = 1 },
        },
    };

    /// <summary>
    /// Works out all that a player costs from his ability, age, fame and contract. Due whenever one of these changes. Nobody pays for a
    /// player who can be had for nothing after the season.
    /// </summary>
    public static void SetPrices(PlayerData player)
    {
        var seasonsLeft = Math.Clamp((player.RetireAge - player.Age) / 10.0, 0.2, 1);
        var value = 700 * Math.Pow(player.CA / Squads.BaseCA, 2.2) * seasonsLeft + player.PlayerFame * 0.5;
        player.MarketValue = Round(value);
        player.SellingPrice = player.ContractDurationWithAge > 1 ? Round(value * (player.NewContractUntil == default ? SalePrice : SalePriceOfNewContract)) : 0;
        player.Wage = Round(value * 0.009 * Math.Pow(player.CA / Squads.BaseCA, 0.25));
        player.ContractRenewCost = Round(value * RenewalPrice);
    }

    /// <summary>On the market a player costs some tokens on top of his value, the dearer the more.</summary>
    public static int GetTokenPrice(PlayerData player, int leagueLevel) => Math.Max((int)Math.Ceiling(GetValueInLeague(player, leagueLevel) * 0.25), 8);

    /// <summary>
    /// Premium players cost tokens only, for what they are worth in this league: twice as many for every eight percent of ability, fewer for
    /// who is past his best years. Nobody can have them all, and the shop would give no more cash for as many.
    /// </summary>
    public static int GetPremiumPrice(PlayerData player, int leagueLevel)
    {
        var ability = Squads.Quality(leagueLevel).GetCAPercentValue(player.CA);
        var price = 30 * Math.Pow(2, (ability - Newcomers.Premium.Least) / 8) * Math.Clamp((38 - player.Age) / 14.0, 0.4, 1);
        return (int)Math.Ceiling(Math.Max(price, GetValueInLeague(player, leagueLevel) * 0.8));
    }

    private static double GetValueInLeague(PlayerData player, int leagueLevel) =>
        (double)player.MarketValue / Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(leagueLevel);

    private static decimal Round(double money) => (decimal)Math.Round(Math.Max(money, 0.5), 1);
}

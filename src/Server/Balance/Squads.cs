using Quendrix.Model.Configuration;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Range = Quendrix.Model.Configuration.Range;

namespace Quendrix.Server.Balance;

/// <summary>
/// A player's ability is the sum of his fifteen skills. 600 is a three-star player in a league of level 1; each level takes a
/// tenth of that more. His price grows with the sixth power of ability, so that stars are dear and everybody else affordable.
/// </summary>
public static class Squads
{
    public const float BaseCA = 600;
    public const float StarPercentIncreasePerLevel = 5;
    public const float StarPercentRange = 20;

    public static readonly SquadConfig Limits = new()
    {
        TotalLineupPlayer = 11,
        TotalSubstitution = 4,
        MaxRegularOutField = 5,
        MaxPowerPlayOutField = 2,
        DefaultBestPlayerInSquad = 3,
        MinPlayerFame = 0,
        MaxPlayerFame = 40,
        MinBestPlayerFame = 40,
        MaxBestPlayerFame = 120,
        ConditionAddForPeriod = 3,
        ConditionRegain = 6,
    };

    public static readonly LiveMatchConfig LiveMatch = new()
    {
        MatchDurationInMinute = 10,
        TutorialMatchDurationInMinute = 5,
        TotalBallToShow = 240,
        DisableRequestBeforeMatchStartInMinute = 2,
    };

    public static readonly ClubFameConfig Fame = new()
    {
        NumberPlayerForCalculateClubFame = 11,
        FameAddForManagerLogin = 1,
        FameAddForManagerWatchLiveMatch = 2,
        FameAddForClubWin = 5,
        FameAddForChanpionOfLeague = 100,
        FameAddForWorldwidePlayerSold = 5,
        FameAddForWorldwidePlayerRetired = 20,
        FameAddForSuperstarPlayerSold = 20,
        FameAddForSuperstarPlayerRetired = 80,
        ClubTier = new()
        {
            ["Village"] = From(0, 499), ["Town"] = From(500, 1499), ["City"] = From(1500, 3999), ["Regional"] = From(4000, 9999),
            ["National"] = From(10_000, 24_999), ["Continental"] = From(25_000, 59_999), ["Worldwide"] = From(60_000, -1),
        },
        PlayerFameRange = new()
        {
            ["Unknown"] = From(0, 49), ["Local"] = From(50, 199), ["National"] = From(200, 599), ["Worldwide"] = From(600, 1499),
            ["Superstar"] = From(1500, -1),
        },
        SquadFame = new() { ["Unknown"] = 0, ["Local"] = 5, ["National"] = 20, ["Worldwide"] = 60, ["Superstar"] = 150 },
    };

    public static readonly PromoterConfig Promoters = new()
    {
        SlotAvailable = new() { [0] = From(0, -1), [1] = From(500, -1), [2] = From(1500, -1) },
        Price = new()
        {
            ["Unknown"] = Promotes(2, 2), ["Local"] = Promotes(4, 2), ["National"] = Promotes(8, 1),
            ["Worldwide"] = Promotes(15, 1), ["Superstar"] = Promotes(25, 1),
        },
    };

    /// <summary>The premium players that a club is offered.</summary>
    public static readonly SpecialPlayerTransferConfig PremiumPool =
        new() { DayToResetPool = 3, ResetRateCost = [5, 10, 20, 40], PriceIncreasePerReset = 5 };

    public const int PremiumPlayers = 4;

    /// <summary>The seasons that a renewed contract runs.</summary>
    public const int NewContract = 4;

    /// <summary>What ability is worth in a league of this level.</summary>
    public static QualityUtil Quality(int leagueLevel) => new(BaseCA, StarPercentIncreasePerLevel, StarPercentRange, leagueLevel);

    /// <summary>Works out a squad's ability from its players'. Due whenever the players or the line-up change.</summary>
    public static void Rate(SquadData squad, int leagueLevel)
    {
        squad.TotalCAForAllPlayers = squad.Players.Sum(player => player.CA);
        squad.AverageCAForAllPlayers = squad.TotalCAForAllPlayers / squad.Players.Count;
        squad.TotalCAForLineup = squad.LineUpPlayers.Sum(player => player.CA);
        squad.AverageCAForLineup = squad.TotalCAForLineup / Limits.TotalLineupPlayer;
        squad.CAScore = Math.Clamp(Quality(leagueLevel).GetCAPercentValue(squad.AverageCAForLineup), 0, 100);
        squad.CAStar = Quality(leagueLevel).GetStarFromCA(squad.AverageCAForLineup);
        var famous = squad.Players.Select(player => player.PlayerFame).OrderDescending();
        squad.SquadFame = famous.Take(Fame.NumberPlayerForCalculateClubFame).Sum();
    }

    /// <summary>Works out all that a player costs from his ability and age.</summary>
    public static void SetPrices(PlayerData player)
    {
        var left = Math.Clamp((player.RetireAge - player.Age) / 10.0, 0.2, 1);
        player.MarketValue = Round(700 * Math.Pow(player.CA / BaseCA, 6) * left);
        player.SellingPrice = Round((double)player.MarketValue * 0.6);
        player.Wage = Round((double)player.MarketValue * 0.012);
        player.ContractRenewCost = Round((double)player.MarketValue * 0.15);
        player.TokenPrice = Math.Clamp((int)(player.MarketValue / 60), 5, 60);
    }

    private static decimal Round(double money) => (decimal)Math.Round(Math.Max(money, 0.5), 1);

    private static Range From(int lower, int upper) => new() { Lower = lower, Upper = upper };

    private static PromoterConfig.PromotionCost Promotes(int tokens, int cashPerFame) =>
        new() { Token = tokens, MultiplyCashBy = cashPerFame };
}

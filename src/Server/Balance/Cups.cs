using Quendrix.Model.Cup;
using Quendrix.Model.Finance;

namespace Quendrix.Server.Balance;

/// <summary>
/// Cups of four lengths run side by side, each begun when the last of its length ends. They begin at different minutes, so that there is
/// always one to play in. Prizes are parts of the base money that a match in the league pays.
/// </summary>
public static class Cups
{
    public static readonly CupLength[] Lengths =
    [
        new(Hours: 1, Minute: 0, "e9c933", RivalGames: 6, Tokens: 1, Prizes: [2, 1.4, 1, 0.6, 0.4]),
        new(Hours: 2, Minute: 15, "e99a33", RivalGames: 8, Tokens: 2, Prizes: [3, 2, 1.4, 1, 0.6]),
        new(Hours: 4, Minute: 30, "e97634", RivalGames: 11, Tokens: 4, Prizes: [4, 2.8, 2, 1.4, 1, 0.6]),
        new(Hours: 8, Minute: 45, "d2533c", RivalGames: 15, Tokens: 8, Prizes: [6, 4, 3, 2, 1.4, 1, 0.8, 0.6]),
    ];

    /// <summary>The computer's clubs in each cup.</summary>
    public const int Rivals = 11;

    public const int PointsForWin = 2;

    /// <summary>The last minutes of a cup, in which no match can start any more.</summary>
    public static readonly TimeSpan Closing = TimeSpan.FromMinutes(5);

    /// <summary>How strong an opponent is, compared with the club that draws it.</summary>
    public static readonly (double Least, double Most) OpponentStrength = (0.97, 1.08);

    /// <summary>What a match takes from its players, compared with one in the league: a fresh team can play several.</summary>
    public const float Effort = 0.4f;

    /// <summary>Opponents have played before too.</summary>
    public const float OpponentCondition = 75;

    /// <summary>For wins of one day, one after the other. A day with all of them is worth some three wins in the league.</summary>
    public static readonly DailyCupReward[] DailyRewards =
    [
        Gives(CupRewardType.SmallDailyReward, wins: 1, cash: 50, restPacks: 3),
        Gives(CupRewardType.SmallDailyReward, wins: 1, cash: 100, moralePacks: 1),
        Gives(CupRewardType.BigDailyReward, wins: 2, tokens: 3, cash: 150, restPacks: 10, healthPacks: 1),
        Gives(CupRewardType.SmallDailyReward, wins: 2, cash: 100, restPacks: 5),
        Gives(CupRewardType.SmallDailyReward, wins: 3, cash: 100, healthPacks: 1, moralePacks: 1),
        Gives(CupRewardType.BigDailyReward, wins: 3, tokens: 2, cash: 200, restPacks: 10, moralePacks: 2),
        Gives(CupRewardType.SmallDailyReward, wins: 3, cash: 50, restPacks: 3),
        Gives(CupRewardType.SmallDailyReward, wins: 4, cash: 50, moralePacks: 1),
    ];

    /// <returns>In thousands; 0 for a place that pays nothing.</returns>
    public static int GetPrize(CupLength length, int place, int leagueLevel) =>
        (int)Math.Round(length.Prizes.ElementAtOrDefault(place - 1) * Money.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(leagueLevel));

    private static DailyCupReward Gives(
        CupRewardType type, int wins, int cash, int tokens = 0, int restPacks = 0, int healthPacks = 0, int moralePacks = 0) => new()
        {
            RewardType = type, WinsNeeded = wins, Cash = cash, Tokens = tokens,
            EnergyCards = restPacks, HealthCards = healthPacks, MoraleCards = moralePacks,
        };
}

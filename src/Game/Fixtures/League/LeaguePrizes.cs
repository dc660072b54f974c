using Quendrix.Game.Core;
using Quendrix.Model.Finance;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What the places of the club's league earn at the end of the season.</summary>
internal static class LeaguePrizes
{
    /// <summary>So many of the first win one.</summary>
    public const int Places = 8;

    private static DataManager Data => DataManager.Instance;

    /// <summary>A victory pays more, a defeat as much less.</summary>
    public static decimal PerMatch => (decimal)BaseMoney * Data.BaseMoneyMatchReward;

    private static double BaseMoney => Data.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(UserManager.Instance.ClubData!.ClubLevel);

    public static decimal CashOf(int place) => (decimal)Data.TournamentRewardSettings.GetCash(place, BaseMoney);

    public static int TokensOf(int place) => Data.TournamentRewardSettings.Token.GetValueOrDefault(place);
}

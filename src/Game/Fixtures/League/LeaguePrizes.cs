using Quendrix.Game.Core;
using Quendrix.Model.Finance;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What the places of the club's league earn at the end of the season.</summary>
internal static class LeaguePrizes
{
    /// <summary>So many of the first win one.</summary>
    public const int Places = 8;

    private static DataManager Data => DataManager.Instance;

    public static decimal OfWin => MatchMoney.OfWin * (decimal)BaseMoney * Data.BaseMoneyMatchReward;

    public static decimal OfDefeat => MatchMoney.OfDefeat * (decimal)BaseMoney * Data.BaseMoneyMatchReward;

    private static double BaseMoney => Data.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(UserManager.Instance.ClubData!.ClubLevel);

    public static decimal CashOf(int place) => (decimal)Data.TournamentRewardSettings.GetCash(place, BaseMoney);

    /// <summary>Who goes up and down. Nobody leaves the lowest level downwards, or the highest upwards.</summary>
    public static string DescribeEnd()
    {
        var level = UserManager.Instance.ClubData!.ClubLevel;
        return Localize(level == 1 ? "league_promotion_lowest" : level == Data.BaseMoneyPerLeagueLevel.Count ? "league_promotion_highest" : "league_promotion");
    }

    public static int TokensOf(int place) => Data.TournamentRewardSettings.Token.GetValueOrDefault(place);
}

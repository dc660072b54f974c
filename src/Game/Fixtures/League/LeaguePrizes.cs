using Quendrix.Game.Core;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What the places of the club's league earn at the end of the season.</summary>
internal static class LeaguePrizes
{
    /// <summary>So many of the first win one.</summary>
    public const int Places = 8;

    private static DataManager Data => DataManager.Instance;

    public static decimal CashOf(int place) => (decimal)Data.TournamentRewardSettings.GetCash(place, Data.OwnBaseMoney);

    /// <summary>Who goes up and down. Nobody leaves the lowest level downwards, or the highest upwards.</summary>
    public static string DescribeEnd()
    {
        var level = UserManager.Instance.ClubData!.ClubLevel;
        return Localize(level == 1 ? "league_promotion_lowest" : level == Data.BaseMoneyPerLeagueLevel.Count ? "league_promotion_highest" : "league_promotion");
    }

    public static int TokensOf(int place) => Data.TournamentRewardSettings.Token.GetValueOrDefault(place);
}

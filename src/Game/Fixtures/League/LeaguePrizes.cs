using Quendrix.Game.Core;
using Quendrix.Model.Finance;

namespace Quendrix.Game.Fixtures.League;

/// <summary>What the places of the club's league earn at the end of the season.</summary>
internal static class LeaguePrizes
{
    private static DataManager Data => DataManager.Instance;

    public static decimal CashOf(int place) =>
        (decimal)Data.TournamentRewardSettings.GetCash(place, Data.BaseMoneyPerLeagueLevel.GetBaseMoneyByLevel(UserManager.Instance.ClubData!.ClubLevel));

    public static int TokensOf(int place) => Data.TournamentRewardSettings.Token.GetValueOrDefault(place);
}

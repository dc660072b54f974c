using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;
using static Quendrix.Server.Balance.Money;

namespace Quendrix.Bench.Seasons;

/// <summary>One season of one manager.</summary>
/// <param name="Close">Matches that were decided in the last two overs.</param>
/// <param name="LevelsToBuild">Until all buildings are as high as they can be.</param>
internal readonly record struct SeasonResult(
    int Level, int Wins, int Place, decimal Money, float Ability, int ManagerLevel, int Tokens, int HealthPacks, int Matches, int Close, int LevelsToBuild)
{
    public bool IsInTopLeague => Level == Server.Balance.Leagues.HighestLevel;

    /// <summary>What the club has, in what a win pays in its league: so leagues can be compared.</summary>
    public double Wealth => (double)(Money / (MatchMoney.OfWin * MatchReward * (decimal)BaseMoneyPerLeagueLevel[Level]));

    /// <summary>What could pay debts, in wins as well: the club's money, and the cash that the shop has for the manager's tokens.</summary>
    public double Means => Wealth + Tokens / Cash.Cost * Cash.Amount * Items.BaseCashPerLevel / (double)(MatchMoney.OfWin * MatchReward);

    private static InAppPackage Cash => Items.InAppItemPackage!["Cash40"];
}

using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad;

/// <summary>Somebody of the team is injured, or contracts are about to end.</summary>
internal sealed class SquadMark : IPageMark
{
    /// <summary>From the next day of the season on, contracts in their last year are urgent.</summary>
    private const int ContractsCanWaitUntilDay = 20;

    public string Page => Ui.Pages.Page.Squad;

    private static SquadData Squad => UserManager.Instance.SquadData;

    private static bool HasContractToRenew => MatchDataManager.Instance.NextMatch.SeasonDay > ContractsCanWaitUntilDay
        && Squad.Players.Exists(static player => player.ContractDuration == 1);

    public PageNews? Find(DateTime now) => HasContractToRenew || FindInjured(now).Any() ? PageNews.Warning : null;

    /// <summary>When the next of them can play again.</summary>
    public TimeSpan? GetNextChange(DateTime now) => FindInjured(now).Select(player => (TimeSpan?)(player.injuryRecoveryDate - now)).Min();

    private static IEnumerable<PlayerData> FindInjured(DateTime now) => Squad.Players.Where(player =>
        player.IsPlayerInjured(now) && player.injuryRecoveryDate > now
        && player.GetSquadRole(Squad) is { } role && (role == SquadRole.Lineup || SquadData.IsSubstitute(role)));
}

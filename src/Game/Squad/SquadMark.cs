using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Squad;

/// <summary>Somebody of the team is injured, or contracts are about to end.</summary>
internal sealed class SquadMark : IPageMark
{
    public string Page => Ui.Pages.Page.Squad;

    private static SquadData Squad => UserManager.Instance.SquadData;

    private static bool HasContractToRenew => MatchDataManager.Instance.IsSeasonEnding
        && Squad.Players.Exists(static player => player.IsPreWaning && Contracts.CanRenew(player));

    public PageNews? Find(DateTime now) => HasContractToRenew || FindInjured(now).Any() ? PageNews.Warning : null;

    /// <summary>When the next of them can play again.</summary>
    public TimeSpan? GetNextChange(DateTime now) => FindInjured(now).Select(player => (TimeSpan?)(player.injuryRecoveryDate - now)).Min();

    private static IEnumerable<PlayerData> FindInjured(DateTime now) => Squad.Players.Where(player =>
        player.IsPlayerInjured(now) && player.injuryRecoveryDate > now
        && player.GetSquadRole(Squad) is { } role && (role == SquadRole.Lineup || SquadData.IsSubstitute(role)));
}

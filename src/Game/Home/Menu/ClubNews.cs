using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Home.Menu;

/// <summary>What waits for the manager in his club at a moment.</summary>
internal sealed class ClubNews(DateTime now)
{
    /// <summary>From the next day of the season on, contracts in their last year are urgent.</summary>
    private const int ContractsCanWaitUntilDay = 20;

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static SquadData Squad => UserManager.Instance.SquadData;

    public bool SquadNeedsCare => HasContractToRenew || InjuredInTeam.Any();

    /// <summary>When the next injured player of the team can play again; null when there is none.</summary>
    public TimeSpan? NextRecovery => InjuredInTeam.Select(player => (TimeSpan?)(player.injuryRecoveryDate - now)).Min();

    /// <summary>Until the reward of the day.</summary>
    public int TrainingsLeft => Math.Max(0, DataManager.Instance.TrainingSettings.MinimumTrainPerDay - Squad.TrainingCount);

    public bool HasTrainingReward => Squad.TrainingRewardReadyToClaimed;

    public bool HasCupReward => Club.DailyCupRewardData is [var next, ..] && next.CurrentWin >= next.WinsNeeded;

    public bool HasAllianceReward => UserManager.Instance.AllianceCompactInfo.IsRewardAvailable;

    /// <summary>When the latest building was finished; null while it is under construction.</summary>
    public DateTime? BuildingDone => Club.FacilityUpgradeDoneDate is var done && done != default && done <= now ? done : null;

    /// <summary>The highest manager level that unlocked something in the shop; 0 while nobody knows what there is.</summary>
    public int UnlockedShopLevel => ShopItems.Select(static item => item.ManagerLevelToUnlock)
        .Where(static level => level <= Club.ManagerLevel).DefaultIfEmpty().Max();

    private static bool HasContractToRenew =>
        MatchDataManager.Instance.NextMatch.SeasonDay > ContractsCanWaitUntilDay && Squad.Players.Exists(static player => player.ContractDuration == 1);

    private static IEnumerable<ClubItemData> ShopItems =>
    [
        .. (JerseyManager.AllUniqueJerseys ?? []).Where(static jersey => JerseyManager.GetTagByData(jersey) != ShopItemClass.PREMIUM),
        .. (EmblemManager.AllUniqueEmblems ?? []).Where(static emblem => EmblemManager.GetTagByData(emblem) != ShopItemClass.PREMIUM),
    ];

    private IEnumerable<PlayerData> InjuredInTeam => Squad.Players.Where(player =>
        player.IsPlayerInjured(now) && player.injuryRecoveryDate > now
        && player.GetSquadRole(Squad) is { } role && (role == SquadRole.Lineup || SquadData.IsSubstitute(role)));
}

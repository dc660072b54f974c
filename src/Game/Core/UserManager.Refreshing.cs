using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Core;

/// <summary>
/// What changes by itself on the server is fetched when it is due there. A refused question is asked again after a pause.
/// </summary>
partial class UserManager
{
    private static readonly TimeSpan PauseAfterRefusal = TimeSpan.FromMinutes(1);

    private static readonly TimeSpan BetweenNews = TimeSpan.FromSeconds(50);

    private Routine? newsRefresh;
    private Routine? squadRefresh;
    private Routine? transferRefresh;
    private Routine? facilityRefresh;

    /// <summary>Whose injury is over, though the squad doesn't know it yet.</summary>
    private IEnumerable<PlayerData> Recovered =>
        SquadData.Players.Where(static player => player.InjuryID != 0 && player.injuryRecoveryDate != default && player.injuryRecoveryDate <= Now);

    private static DateTime Now => DataManager.Instance.ServerTime;

    /// <summary>Others ask, help and answer: who plays hears of it with any reply, and who only looks within a minute.</summary>
    public void StartNewsTimer() =>
        Restart(ref newsRefresh, Now + BetweenNews, () => NetworkController.Instance.GetNews().Quietly().Always(StartNewsTimer));

    /// <summary>The players' condition changes every few hours. Negative when it is overdue.</summary>
    public TimeSpan TimeUntilNextConditionUpdate =>
        SquadData.TimeUntilNextConditionUpdate(DataManager.Instance.SquadSettings.ConditionAddForPeriod, Now);

    public void StartSquadUpdateTimer() =>
        Restart(ref squadRefresh, () => TimeUntilNextConditionUpdate <= TimeSpan.Zero || Recovered.Any(), RefreshSquad);

    public void StartSpecialTransferUpdateTimer()
    {
        if (SpecialTransferPlayers is null) return;
        Restart(ref transferRefresh, () => GetTimeToWaitToResetSpecialTransferPlayers() <= TimeSpan.Zero, RefreshSpecialTransferPlayers);
    }

    /// <summary>Negative when it is overdue.</summary>
    public TimeSpan GetTimeToWaitToResetSpecialTransferPlayers() =>
        SpecialTransferPlayers!.LastResetDate.AddDays(DataManager.Instance.SpecialPlayerTransferSettings.DayToResetPool) - Now;

    /// <summary>Waits for the next building that has something to give; none, when none has.</summary>
    public void StartCheckFacilityRewardTimer()
    {
        var due = DataManager.Instance.FacilityReward.Values.Where(time => time > Now).DefaultIfEmpty().Min();
        if (due == default) facilityRefresh?.Stop();
        else Restart(ref facilityRefresh, due, () => UpdateFacilityReward());
    }

    /// <param name="callback">Runs in the end, however it went.</param>
    public void UpdateFacilityReward(Action? callback = null) =>
        NetworkController.Instance.CheckFacilityReward()
            .Always(() => callback?.Invoke())
            .Otherwise(_ => Restart(ref facilityRefresh, Now + PauseAfterRefusal, () => UpdateFacilityReward()))
            .Then(reply =>
            {
                DataManager.Instance.FacilityReward = reply.FacilityReward;
                StartCheckFacilityRewardTimer();
            });

    /// <summary>What matches and time have done to the players.</summary>
    public void RefreshSquad() =>
        NetworkController.Instance.GetSquadData(SquadData.ID)
            .Otherwise(_ => Restart(ref squadRefresh, Now + PauseAfterRefusal, RefreshSquad))
            .Then(_ =>
            {
                // Else a server that is behind would be asked without a pause.
                if (TimeUntilNextConditionUpdate <= TimeSpan.Zero) SquadData.LastUpdatedCondition = Now;
                foreach (var player in Recovered) player.Heal();
                StartSquadUpdateTimer();
            });

    private void RefreshSpecialTransferPlayers() =>
        NetworkController.Instance.GetSpecialTransferPlayers()
            .Otherwise(_ => Restart(ref transferRefresh, Now + PauseAfterRefusal, RefreshSpecialTransferPlayers))
            .Then(reply => SpecialTransferPlayers = reply.SpecialTransferPlayer);

    private void Restart(ref Routine? handle, DateTime due, Action then) => Restart(ref handle, () => Now >= due, then);

    /// <summary>Goes by the server's clock, since the game's own stands still while it is minimised.</summary>
    private void Restart(ref Routine? handle, Func<bool> isDue, Action then)
    {
        handle?.Stop();
        handle = Run(WaitFor(isDue, then));
    }

    private static IEnumerator<Wait> WaitFor(Func<bool> isDue, Action then)
    {
        yield return Wait.Until(isDue);
        then();
    }
}

using Quendrix.Engine.Routines;
using Quendrix.Game.Net;
using Quendrix.Model.Players;
using Quendrix.Model.Squads;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

/// <summary>What changes by itself on the server is fetched when it is due. A refused question is asked again after a pause.</summary>
partial class UserManager
{
    private const double SecondsBeforeAskingAgain = 60;

    private Routine? squadRefresh;
    private Routine? transferRefresh;
    private Routine? facilityRefresh;

    /// <summary>The league squad was fetched anew.</summary>
    public event Action? OnUpdateSquadData;

    private static DateTime Now => DataManager.Instance.ServerTime;

    /// <summary>The players' condition changes every few hours. Negative when it is overdue.</summary>
    public TimeSpan TimeUntilNextConditionUpdate =>
        SquadData.TimeUntilNextConditionUpdate(DataManager.Instance.SquadSettings.ConditionAddForPeriod, Now);

    public void StartSquadUpdateTimer() => Restart(ref squadRefresh, TimeUntilNextConditionUpdate.TotalSeconds, RefreshSquad);

    public void StartSpecialTransferUpdateTimer()
    {
        if (specialTransferPlayers is null) return;
        Restart(ref transferRefresh, GetTimeToWaitToResetSpecialTransferPlayers().TotalSeconds, RefreshSpecialTransferPlayers);
    }

    /// <summary>Negative when it is overdue.</summary>
    public TimeSpan GetTimeToWaitToResetSpecialTransferPlayers() =>
        specialTransferPlayers!.LastResetDate.AddDays(DataManager.Instance.SpecialPlayerTransferSettings.DayToResetPool) - Now;

    /// <summary>Waits for the next building that has something to give; none, when none has.</summary>
    public void StartCheckFacilityRewardTimer()
    {
        var due = DataManager.Instance.FacilityReward.Values.Where(time => time > Now).DefaultIfEmpty().Min();
        if (due == default) facilityRefresh?.Stop();
        else Restart(ref facilityRefresh, (due - Now).TotalSeconds, () => UpdateFacilityReward());
    }

    public void UpdateFacilityReward(Action? callback = null) =>
        NetworkController.Instance.CheckFacilityReward()
            .Otherwise(_ => Restart(ref facilityRefresh, SecondsBeforeAskingAgain, () => UpdateFacilityReward(callback)))
            .Then([NetworkKeys.facilityReward], reply =>
            {
                UpdateInAppItemsAmount(reply, updateToMenuDisplay: true);
                DataManager.Instance.FacilityReward = reply.Get<Dictionary<string, DateTime>>(NetworkKeys.facilityReward)!;
                callback?.Invoke();
                StartCheckFacilityRewardTimer();
            });

    private static IEnumerator<Wait> WaitFor(double seconds, Action then)
    {
        yield return Wait.Seconds(seconds);
        then();
    }

    private void RefreshSquad() =>
        NetworkController.Instance.GetSquadData(SquadData.ID)
            .Otherwise(_ => Restart(ref squadRefresh, SecondsBeforeAskingAgain, RefreshSquad))
            .Then([NetworkKeys.squadData], reply =>
            {
                SquadManager.RenewCondition(reply.Get<SquadData>(NetworkKeys.squadData)!);
                // Else a server that is behind would be asked without a pause.
                if (TimeUntilNextConditionUpdate <= TimeSpan.Zero) SquadData.LastUpdatedCondition = Now;
                StartSquadUpdateTimer();
                OnUpdateSquadData?.Invoke();
            });

    private void RefreshSpecialTransferPlayers() =>
        NetworkController.Instance.GetSpecialTransferPlayers()
            .Otherwise(_ => Restart(ref transferRefresh, SecondsBeforeAskingAgain, RefreshSpecialTransferPlayers))
            .Then(["SpecialTransferPlayer"], reply => SpecialTransferPlayers = reply.Get<SpecialTransferPlayer>("SpecialTransferPlayer"));

    private void Restart(ref Routine? handle, double seconds, Action then)
    {
        handle?.Stop();
        handle = Run(WaitFor(seconds, then));
    }
}

using Quendrix.Engine.Routines;
using Quendrix.Game.Account;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Rewards;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Model.Account;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

partial class UserManager
{
    private bool hasStartedLoginGameRewards;

    /// <summary>Called by the home page once the tutorial is completed. Only the first call in a run does anything.</summary>
    public void StartLoginGameRewards()
    {
        if (hasStartedLoginGameRewards) return;
        hasStartedLoginGameRewards = true;
        Run(ShowLoginRewards());
    }

    /// <summary>What waits for the player, one after the other. A feature with something to give adds its step.</summary>
    private IEnumerator<Wait> ShowLoginRewards()
    {
        yield return Wait.For(Run(WaitForFreeScreen()));
        if (DataManager.Instance.DailyRewardData is { ClamedReward: false, RewardConfig.Count: > 0 } calendar)
        {
            UIManager.inst!.SpawnPopup<DailyRewardPopup>().ShowDailyReward(calendar);
            yield return Wait.For(Run(WaitForFreeScreen()));
        }
        yield return Wait.For(Run(FacebookHelper.Instance.ShowFacebookLoginPopup()));
        if (!ClubData!.HasTournamentRewardToClaim) yield break;
        yield return Wait.For(Run(WaitForFreeScreen()));
        ClaimTournamentReward();
    }

    /// <summary>Nobody is interrupted by a popup that he didn't ask for.</summary>
    private static IEnumerator<Wait> WaitForFreeScreen()
    {
        while (UIManager.inst is not { IsSafeToSpawnExternalPopup: true }) yield return Wait.Seconds(0.5);
    }

    /// <summary>The prize for the last season. A refused one waits for the next login.</summary>
    private void ClaimTournamentReward()
    {
        var popups = UIManager.inst!;
        popups.IsLockedSafeToDisplayExternalPopup = true;
        NetworkController.Instance.ClaimTournamentReward()
            .Quietly()
            .Always(() => popups.IsLockedSafeToDisplayExternalPopup = false)
            .Then([NetworkKeys.clubData, NetworkKeys.userData, NetworkKeys.tournamentRewardData], reply =>
            {
                TopMenu.Instance?.StartUpdatingItemsAmount();
                ClubData = reply.Get<ClubData>(NetworkKeys.clubData);
                UserData = reply.Get<UserData>(NetworkKeys.userData);
                popups.SpawnPopup<TournamentRewardPopup>().Show(reply.Get<TournamentRewardData>(NetworkKeys.tournamentRewardData)!);
                ReportSecondLevel();
            });
    }

    /// <summary>Once for each manager.</summary>
    private void ReportSecondLevel()
    {
        var (key, level) = ($"UnlockedClubLevel2|{UserData!.ID}", ClubData!.ClubLevel);
        if (level < 2 || Stage!.Services.Preferences.Has(key)) return;
        AnalyticManager.Instance.Report(AnalyticEventID.UnlockedClubLevel2);
        Stage.Services.Preferences.Set(key, $"{level}");
    }
}

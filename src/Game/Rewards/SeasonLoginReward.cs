using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Rewards;

/// <summary>The prize for the last season, which matters more than that of the day. A refused one waits for the next login.</summary>
internal sealed class SeasonLoginReward : ILoginReward
{
    public int Order => 15;

    public LoginOccasion Occasion => LoginOccasion.Greeting;

    private static UserManager Model => UserManager.Instance;

    public IEnumerator<Wait> Offer()
    {
        if (!Model.ClubData!.HasTournamentRewardToClaim) yield break;
        var popups = UIManager.inst!;
        popups.IsLockedSafeToDisplayExternalPopup = true;
        NetworkController.Instance.ClaimTournamentReward()
            .Quietly()
            .Always(() => popups.IsLockedSafeToDisplayExternalPopup = false)
            .Then(reply =>
            {
                popups.Interrupt(new TournamentRewardPopup(reply.TournamentRewardData));
                ReportSecondLevel();
            });
    }

    /// <summary>Once for each manager.</summary>
    private static void ReportSecondLevel()
    {
        var preferences = Stage.Current.Services.Preferences;
        var (key, level) = ($"UnlockedClubLevel2|{Model.UserData!.ID}", Model.ClubData!.ClubLevel);
        if (level < 2 || preferences.Has(key)) return;
        AnalyticManager.Instance.Report(AnalyticEventID.UnlockedClubLevel2);
        preferences.Set(key, $"{level}");
    }
}

using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>Tells the manager what he has achieved, one after the other and whenever he isn't busy. The tokens are his once he has heard of it.</summary>
public sealed class AchievementManager : Singleton<AchievementManager>, IShowsModel
{
    private readonly HashSet<int> refused = [];
    private bool isBusy;

    private static Dictionary<int, AchievementStatus> Achievements => UserManager.Instance.UserData!.Achievements;

    private int? Next => Achievements.Where(entry => entry.Value == AchievementStatus.Unlocked && !refused.Contains(entry.Key)).Select(static entry => (int?)entry.Key).FirstOrDefault();

    public void ShowModel()
    {
        if (isBusy || Next is null) return;
        isBusy = true;
        Run(NotifyAchievementUnlockedRoutine());
    }

    private IEnumerator<Wait> NotifyAchievementUnlockedRoutine()
    {
        while (true)
        {
            yield return Wait.Until(static () => UIManager.inst is { IsSafeToSpawnExternalPopup: true });
            if (Next is not { } achievement) break;
            var isAnswered = false;
            NotifyAchievementUnlocked(achievement, () => isAnswered = true);
            yield return Wait.Until(() => isAnswered);
        }
        isBusy = false;
    }

    /// <summary>One that the server refuses is told after the next login. No other popup comes between the question and the answer.</summary>
    private void NotifyAchievementUnlocked(int achievement, Action answered)
    {
        var popups = UIManager.inst!;
        popups.IsLockedSafeToDisplayExternalPopup = true;
        NetworkController.Instance.AchievementUnlockedNotified(achievement)
            .Always(() =>
            {
                popups.IsLockedSafeToDisplayExternalPopup = false;
                answered();
            })
            .Otherwise(_ => refused.Add(achievement))
            .Then(_ =>
            {
                Achievements[achievement] = AchievementStatus.Notified;
                if (DataManager.Instance.Achievements.Find(known => known.ID == achievement) is { } data) popups.Show(new AchievementUnlockPopup(data));
            });
    }
}

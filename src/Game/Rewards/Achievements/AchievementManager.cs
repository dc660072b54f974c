using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>
/// Tells the manager what he has achieved as soon as he isn't busy, all of it at once. The tokens are his once he has heard of it.
/// </summary>
public sealed class AchievementManager : Singleton<AchievementManager>, IShowsModel
{
    private readonly HashSet<int> refused = [];
    private bool isBusy;

    private static Dictionary<int, AchievementStatus> Achievements => UserManager.Instance.UserData!.Achievements;

    private List<AchievementData> Untold => DataManager.Instance.Achievements.FindAll(known =>
        Achievements.GetValueOrDefault(known.ID) == AchievementStatus.Unlocked && !refused.Contains(known.ID));

    public void ShowModel()
    {
        if (isBusy || Untold.Count == 0) return;
        isBusy = true;
        Run(NotifyAchievementUnlockedRoutine());
    }

    private IEnumerator<Wait> NotifyAchievementUnlockedRoutine()
    {
        while (true)
        {
            yield return Wait.Until(static () => UIManager.inst?.IsGoodMoment() == true);
            var untold = Untold;
            if (untold.Count == 0) break;
            var isAnswered = false;
            NotifyAchievementsUnlocked(untold, () => isAnswered = true);
            yield return Wait.Until(() => isAnswered);
        }
        isBusy = false;
    }

    /// <summary>
    /// One that the server refuses is told after the next login. No other popup comes between the questions and the last answer.
    /// </summary>
    private void NotifyAchievementsUnlocked(List<AchievementData> achievements, Action answered)
    {
        var popups = UIManager.inst!;
        popups.IsLockedSafeToDisplayExternalPopup = true;
        popups.RewardCounters?.StartUpdatingItemsAmount();
        var (told, open) = (new List<AchievementData>(), achievements.Count);
        foreach (var achievement in achievements)
        {
            NetworkController.Instance.AchievementUnlockedNotified(achievement.ID).Always(Finish).Otherwise(_ => refused.Add(achievement.ID)).Then(_ =>
            {
                Achievements[achievement.ID] = AchievementStatus.Notified;
                told.Add(achievement);
            });
        }

        void Finish()
        {
            if (--open > 0) return;
            popups.IsLockedSafeToDisplayExternalPopup = false;
            if (told.Count > 0) popups.Interrupt(new AchievementUnlockPopup(told));
            answered();
        }
    }
}

using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>Celebrates each new level of the manager, wherever he has gained it, as soon as he isn't busy.</summary>
public sealed class LevelCelebration : Singleton<LevelCelebration>, IShowsModel
{
    private const int LevelToReport = 10;

    private bool isBusy;

    public void ShowModel()
    {
        if (isBusy || UserManager.Instance.LevelRewards.Count == 0) return;
        isBusy = true;
        Run(CelebrateAll());
    }

    private IEnumerator<Wait> CelebrateAll()
    {
        var rewards = UserManager.Instance.LevelRewards;
        while (rewards.Count > 0)
        {
            yield return Wait.Until(static () => UIManager.inst?.IsGoodMoment() == true);
            var (level, reward) = rewards.First();
            rewards.Remove(level);
            UserManager.Instance.CelebratedLevel = level;
            UIManager.inst!.Interrupt(new ManagerLevelUpPopup(level, reward.Goods));
            NetworkController.Instance.CelebrateManagerLevel(level).Quietly();
            if (level == LevelToReport) AnalyticManager.Instance.Report(AnalyticEventID.UnlockedManagerLevel10);
        }
        isBusy = false;
    }
}

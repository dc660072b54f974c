using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Training;

/// <summary>How many trainings are left until the reward of the day, or that it waits.</summary>
internal sealed class TrainingMark : IPageMark
{
    public string Page => Ui.Pages.Page.Training;

    public PageNews? Find(DateTime now)
    {
        var squad = UserManager.Instance.SquadData;
        var left = DataManager.Instance.TrainingSettings.MinimumTrainPerDay - squad.TrainingCount;
        if (left > 0) return PageNews.Of(left);
        return squad.TrainingRewardReadyToClaimed ? PageNews.Warning : null;
    }
}

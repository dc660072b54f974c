using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using SkiaSharp;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>Tasks that begin anew together. Those that are claimed stand at the end.</summary>
internal sealed class TaskList : Card
{
    private const float HeadHeight = 68;

    private readonly Column rows = new();
    private readonly Action<ManagerLevelActivityItem, Element> claim;

    public TaskList(string title, SKColor accent, Action<ManagerLevelActivityItem, Element> claim)
    {
        this.claim = claim;
        (Title, Accent) = (title, accent);
        Body = [new ScrollView { Grow = 1, Content = rows }];
    }

    public static float HeightOf(int tasks) => HeadHeight + tasks * ManagerTaskItem.UsualHeight;

    public void Show(IEnumerable<ManagerLevelActivityItem> tasks)
    {
        rows.DestroyChildren();
        foreach (var task in tasks.OrderBy(static task => task.ClaimedReward).ThenByDescending(static task => task.IsDone))
            rows.Add(new ManagerTaskItem(task, claim));
    }

    /// <summary>There is nothing that the manager may build now, but one day there will be.</summary>
    public void CallForBuilding() =>
        rows.Add(new ManagerTaskItem("task_building", Localize("get_more_reward_by_upgrade_more_building"), ManagerTaskItem.GoTo(Page.Ground)));

    public void ShowTimeLeft(TimeSpan time) => Note = Localize("tasks_new_in", TimeFormat.ToShowShortTime(time));
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using static Quendrix.Model.Rewards.AssistantActivity;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>
/// What the manager works towards: the assistant's tasks, with those on top whose rewards wait, and what the next levels bring.
/// </summary>
[Page(Page.Manager)]
public sealed class ManagerContent : BaseContentCanvas, IEachFrame
{
    private readonly NextTask nextTask;
    private readonly TaskList today;
    private readonly TaskList thisWeek;
    private readonly TaskList anyTime;
    private readonly ManagerCard manager = new() { Width = 0, Grow = 656 };
    private DateTime day;

    public ManagerContent()
    {
        nextTask = new NextTask(ClaimReward) { Height = 232 };
        today = new TaskList(Localize("Daily"), Surface.Green, ClaimReward) { Width = 0, Grow = 1 };
        thisWeek = new TaskList(Localize("Weekly"), ColorPalette.MatchType.champion_league, ClaimReward) { Height = TaskList.HeightOf(1) };
        anyTime = new TaskList(Localize("Repeatable"), ColorPalette.MatchType.cup, ClaimReward) { Grow = 1 };
        HighestHeight = float.PositiveInfinity;
        Add(new PageCards([(912, 2)], highRows: [(912, 1), (880, 1)])
        {
            Children =
            [
                new Column(28)
                {
                    Width = 0, Grow = 1180,
                    Children =
                    [
                        nextTask,
                        new Row(28, vertical: Align.Stretch)
                        {
                            Grow = 1, Children = [today, new Column(28) { Width = 0, Grow = 1, Children = [thisWeek, anyTime] }],
                        },
                    ],
                },
                manager,
            ],
        });
    }

    private static DateTime Now => DataManager.Instance.ServerTime;

    private static DateTime NextMonday => Weeks.GetMonday(Now).AddDays(7);

    /// <summary>With a new day come new tasks.</summary>
    public void EachFrame(float seconds)
    {
        today.ShowTimeLeft(Now.Date.AddDays(1) - Now);
        thisWeek.ShowTimeLeft(NextMonday - Now);
        if (day != Now.Date) PopuplateData();
    }

    protected override void OnShown()
    {
        base.OnShown();
        PopuplateData();
    }

    private void PopuplateData()
    {
        day = Now.Date;
        NetworkController.Instance.GetManagerLevelContent().Then(reply =>
        {
            UserManager.Instance.UnclaimedRewardNum = reply.ManagerLevelContent.Count(static task => task.IsClaimable);
            manager.Show(reply);
            PopuplateTask(reply.ManagerLevelContent);
        });
    }

    private void PopuplateTask(List<ManagerLevelActivityItem> tasks)
    {
        var next = nextTask.Show(tasks);
        foreach (var (list, reset) in new[] { (today, ResetType.Daily), (thisWeek, ResetType.Weekly), (anyTime, ResetType.Repeatable) })
            list.Show(tasks.Where(task => task.Reset == reset && task != next));
        if (!tasks.Exists(static task => task.Type == AssistantActivityType.UpgradeBuilding) && !HomeGroundHelper.IsMaxAllFacility())
            anyTime.CallForBuilding();
    }

    /// <summary>The reward flies from where it stood: whoever claims several isn't held up. A new level may be celebrated after each.</summary>
    private void ClaimReward(ManagerLevelActivityItem task, Element source) => UserManager.Instance.WhenClubIsFree(() =>
        NetworkController.Instance.ClaimManagerLevelReward(task.RewardId).WithLoader().Always(PopuplateData).Then(_ =>
        {
            var popups = UIManager.inst!;
            SoundManager.Instance.Play("congrat");
            popups.RewardCounters?.StartUpdatingItemsAmount();
            popups.SetFlyObjects(source, Goods.Sum(task.Reward));
            popups.BeginMoment();
            AnalyticManager.Instance.Report(AnalyticEventID.Manager_Claim_AssignmentReward, ("assignmentID", (int)task.Type), ("assignmentName", task.Type));
        }));
}

using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Shops;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Flights;
using Quendrix.Game.Ui.Rewards;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Rewards that fly to the bar are counted as they arrive.</summary>
partial class TopMenu : IRewardCounters
{
    private const float ITEM_UPDATE_TIMEOUT = 3;
    private const float SecondsBetweenLooks = 0.5f;

    private bool updatingItemsAmount;
    private bool isMatchOpen;

    bool IRewardCounters.IsMatchOpen
    {
        set
        {
            isMatchOpen = value;
            ShowModel();
        }
    }

    /// <summary>While rewards fly here, the counters go on showing the old counts.</summary>
    public void ShowModel()
    {
        dailyRewardButton.Active = DataManager.Instance.DailyRewardData is { ClamedReward: false, RewardConfig.Count: > 0 };
        shopButton.IsMarked = SponsorPresent.IsReady || SponsorPresent.HasExtra;
        if (updatingItemsAmount) return;
        foreach (var counter in counters) counter.Refresh(mayRise: !isMatchOpen);
        if (!isMatchOpen) managerButton.Refresh();
    }

    public void StartUpdatingItemsAmount()
    {
        updatingItemsAmount = true;
        FinishUpdatingItemsAmount(ITEM_UPDATE_TIMEOUT);
    }

    Element? IRewardCounters.TargetOf(IconType type) => type == IconType.Xp ? managerButton : Array.Find(counters, counter => counter.Type == type);

    void IRewardCounters.Refresh(IconType type) => Array.Find(counters, counter => counter.Type == type)?.Refresh();

    void IRewardCounters.CountUp(IconType type, decimal amount, int steps, bool isScaleAnimation)
    {
        Array.Find(counters, counter => counter.Type == type)!.CountUp(amount, steps, isScaleAnimation);
        if (updatingItemsAmount) FinishUpdatingItemsAmount(FloatFlying.ArrivalSeconds + ItemCounter.CountingSeconds + ITEM_UPDATE_TIMEOUT);
    }

    void IRewardCounters.UpdateManagerLevel(float targetPercent, int targetLevel) => managerButton.GrowTo(targetLevel, targetPercent);

    /// <summary>What changed without flying is shown then. A reward that the player still looks at has its flight before it.</summary>
    private void FinishUpdatingItemsAmount(float delay) => Animate(0, static _ => { }, delay: delay, property: nameof(updatingItemsAmount), end: () =>
    {
        if (UIManager.inst!.Popups.Any(static popup => popup is RewardPopup { isClose: false }))
        {
            FinishUpdatingItemsAmount(SecondsBetweenLooks);
            return;
        }
        updatingItemsAmount = false;
        ShowModel();
    });
}

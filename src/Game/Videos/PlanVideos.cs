using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Videos;

/// <summary>Videos that bring a construction plan.</summary>
internal static class PlanVideos
{
    public const string Placement = "Friend_Construction_Ticket";

    public static bool IsAvailable => VideoAdsManager.Instance.IsPlacementAvailable(Placement);

    /// <param name="counter">Where the manager's plans are counted. The new one flies there.</param>
    /// <param name="arrived">Runs when it is there.</param>
    public static void Watch(Element counter, Action? arrived = null) => VideoAdsManager.Instance.ShowVideoAds(Placement, () =>
    {
        var before = UserManager.Instance.UserData!.ConstructionPlanTicket;
        NetworkController.Instance.WatchAdsForConstructionPlan().WithLoader().Then(reply =>
        {
            AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
            UserManager.Instance.UserData!.ConstructionPlanTicket = reply.ConstructionPlanTicket;
            var earned = new Goods { ConstructionPlans = reply.ConstructionPlanTicket - before };
            UIManager.inst!.Show(new RewardItemPopup(earned) { PlanCounter = counter, PlansArrived = arrived });
        });
    });
}

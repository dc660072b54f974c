using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Videos;

/// <summary>Videos that bring a construction plan. The server takes so many a day, and nobody should watch one in vain.</summary>
internal static class PlanVideos
{
    private const string Placement = "Friend_Construction_Ticket";

    private static readonly VideosOfDay watched = new("ConstructionPlanTime", "ConstructionPlanCount");

    public static bool IsAvailable =>
        watched.CountOn(Today) < GroundVideos.PlansPerDay && VideoAdsManager.Instance.IsPlacementAvailable(Placement);

    private static DateTime Today => DataManager.Instance.ServerTime;

    /// <param name="counter">Where the manager's plans are counted. The new one flies there.</param>
    /// <param name="arrived">Runs when it is there.</param>
    public static void Watch(Element counter, Action? arrived = null) => VideoAdsManager.Instance.ShowVideoAds(Placement, () =>
    {
        var before = UserManager.Instance.UserData!.ConstructionPlanTicket;
        NetworkController.Instance.WatchAdsForConstructionPlan().WithLoader().Then(reply =>
        {
            watched.AddOn(Today);
            AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
            UserManager.Instance.UserData!.ConstructionPlanTicket = reply.ConstructionPlanTicket;
            var earned = new Goods { ConstructionPlans = reply.ConstructionPlanTicket - before };
            UIManager.inst!.Show(new RewardItemPopup(earned) { PlanCounter = counter, PlansArrived = arrived });
        });
    }, VideoAdsManager.TellUnavailable);
}

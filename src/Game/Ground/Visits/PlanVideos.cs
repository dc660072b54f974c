using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Videos;
using Quendrix.Model.Ground;

namespace Quendrix.Game.Ground.Visits;

/// <summary>Videos that bring a construction plan. The server takes so many a day.</summary>
internal static class PlanVideos
{
    private const string Placement = "Friend_Construction_Ticket";

    private static readonly VideosOfDay watched = new("ConstructionPlanTime", "ConstructionPlanCount");

    public static bool IsAvailable => watched.CountOn(Today) < GroundVideos.PlansPerDay && VideoAdsManager.Instance.IsPlacementAvailable(Placement);

    private static DateTime Today => DataManager.Instance.ServerTime;

    /// <param name="earned">Told how many plans the manager has now.</param>
    public static void Watch(Action<int> earned) => VideoAdsManager.Instance.ShowVideoAds(Placement, () =>
        NetworkController.Instance.WatchAdsForConstructionPlan().WithLoader().Then(reply =>
        {
            watched.AddOn(Today);
            AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
            UserManager.Instance.UserData!.ConstructionPlanTicket = reply.ConstructionPlanTicket;
            earned(reply.ConstructionPlanTicket);
        }), VideoAdsManager.TellUnavailable);
}

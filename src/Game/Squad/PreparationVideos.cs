using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Training;
using Quendrix.Game.Videos;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Squad;

/// <summary>Videos that help the squad a little. The server takes so many a day, and nobody should watch one in vain.</summary>
internal static class PreparationVideos
{
    public const string Placement = "PrepareationBar_Restore";

    private static readonly VideosOfDay watched = new("PrepareationBarRestoreTime", "PrepareationBarRestoreCount");

    public static bool AreLeft => watched.CountOn(Today) < Preparation.VideosPerDay;

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    private static DateTime Today => DataManager.Instance.ServerTime;

    /// <param name="ask">Asks the server for what the video earns.</param>
    public static void Watch(Func<ServerCall<ServerReply>> ask, AnalyticEventID report) => TrainingManager.Instance.WhenSquadIsFree(() =>
    {
        if (AreLeft && Videos.IsPlacementAvailable(Placement)) Videos.ShowVideoAds(Placement, () => ask().WithLoader().Then(_ =>
        {
            watched.AddOn(Today);
            VideoAdsManager.Report(report);
        }));
        else VideoAdsManager.TellUnavailable();
    });
}

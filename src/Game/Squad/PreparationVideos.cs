using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Training;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Videos;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Squad;

/// <summary>Videos that help the squad a little. The server takes so many a day, and nobody should watch one in vain.</summary>
internal static class PreparationVideos
{
    private const string Placement = "PrepareationBar_Restore";
    private const string DayKey = "PrepareationBarRestoreTime";
    private const string CountKey = "PrepareationBarRestoreCount";

    public static bool IsAvailable => WatchedToday < Preparation.VideosPerDay && Videos.IsPlacementAvailable(Placement);

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static string Today => DataManager.Instance.ServerTime.ToString("yyyyMMdd", CultureInfo.InvariantCulture);

    private static int WatchedToday => Preferences.GetText(DayKey) == Today ? Preferences.GetNumber(CountKey) : 0;

    /// <param name="ask">Asks the server for what the video earns.</param>
    public static void Watch(Func<ServerCall<ServerReply>> ask, AnalyticEventID report) => TrainingManager.Instance.WhenSquadIsFree(() =>
    {
        if (IsAvailable) Videos.ShowVideoAds(Placement, () => ask().WithLoader().Then(_ =>
        {
            Count();
            AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
            AnalyticManager.Instance.Report(report);
        }));
        else IPageMenu.Current?.ShowBackDropPopup(Localize("ads_not_available"));
    });

    private static void Count()
    {
        Preferences.Set(CountKey, WatchedToday + 1);
        Preferences.Set(DayKey, Today);
    }
}

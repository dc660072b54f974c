using System.Globalization;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Videos;

namespace Quendrix.Game.Training;

/// <summary>The video that makes a training twice as good. There is one a day.</summary>
internal static class TrainingBoost
{
    private const string Placement = "TrainingBoost";
    private const string DayKey = "TrainingBoostDay";

    public static bool IsAvailable => Preferences.GetText(DayKey) != Today && Videos.IsPlacementAvailable(Placement);

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static string Today => $"{UserManager.Instance.UserData!.ID} {DataManager.Instance.ServerTime.ToString("yyyyMMdd", CultureInfo.InvariantCulture)}";

    /// <param name="then">Runs when the video was watched.</param>
    public static void Watch(Action then) => Videos.ShowVideoAds(Placement, () =>
    {
        VideoAdsManager.Report(AnalyticEventID.Ads_Training_Performance_Boost);
        then();
    });

    /// <summary>The server has counted it.</summary>
    public static void Use() => Preferences.Set(DayKey, Today);
}

using System.Globalization;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Videos;

/// <summary>Through this all videos are watched for which there is a reward. The game is silent meanwhile.</summary>
public sealed class VideoAdsManager : Singleton<VideoAdsManager>
{
    public const int MAX_VIDEO_PER_DAY = 20;
    public const string PLACEMENT_IAPPOPUP_CASH = "IAPPopup_Cash";
    public const string PLACEMENT_IAPPOPUP_HEALTHPACK = "IAPPopup_HealthPack";
    public const string PLACEMENT_IAPPOPUP_MORALEPACK = "IAPPopup_MoralePack";
    public const string PLACEMENT_IAPPOPUP_RESTPACK = "IAPPopup_RestPack";

    private const string LAST_ADS_WATCHED_TIME_PREF_KEY = "LastAdsWatchedTime";
    private const string LAST_ADS_WATCHED_COUNT_PREF_KEY = "LastAdsWatchedCount";

    /// <summary>Videos that the server pays itself. They alone are counted, but who has had enough of them sees no others either.</summary>
    private static readonly string[] Packs =
        [PLACEMENT_IAPPOPUP_CASH, PLACEMENT_IAPPOPUP_HEALTHPACK, PLACEMENT_IAPPOPUP_MORALEPACK, PLACEMENT_IAPPOPUP_RESTPACK];

    private static IRewardedVideos Videos => GameServices.Instance.RewardedVideos;

    private static string Today => DataManager.Instance.ServerTime.ToLocalTime().ToString("yyyyMMdd", CultureInfo.InvariantCulture);

    private Preferences Preferences => Stage!.Services.Preferences;

    private int WatchedToday =>
        Preferences.GetText(LAST_ADS_WATCHED_TIME_PREF_KEY) == Today ? Preferences.GetNumber(LAST_ADS_WATCHED_COUNT_PREF_KEY) : 0;

    public bool IsPlacementAvailable(string placement) => WatchedToday < MAX_VIDEO_PER_DAY && Videos.IsAvailable(placement);

    /// <param name="rewarded">Runs when the reward is earned; that of a pack has been paid then.</param>
    /// <param name="missed">Runs when there is no video, or it wasn't watched to its end.</param>
    public void ShowVideoAds(string placement, Action rewarded, Action? missed = null)
    {
        if (!IsPlacementAvailable(placement))
        {
            missed?.Invoke();
            return;
        }
        SoundManager.Instance.MasterMuted = true;
        Videos.Show(placement, isEarned =>
        {
            SoundManager.Instance.MasterMuted = false;
            if (!isEarned) missed?.Invoke();
            else if (Packs.Contains(placement)) ClaimPack(placement, rewarded);
            else rewarded();
        });
    }

    private void ClaimPack(string placement, Action rewarded)
    {
        Preferences.Set(LAST_ADS_WATCHED_COUNT_PREF_KEY, WatchedToday + 1);
        Preferences.Set(LAST_ADS_WATCHED_TIME_PREF_KEY, Today);
        NetworkController.Instance.WatchVideoAds(placement).WithLoader().Then(_ => rewarded());
    }
}

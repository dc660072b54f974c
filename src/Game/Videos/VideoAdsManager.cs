using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Videos;

/// <summary>Through this all videos are watched for which there is a reward. The game is silent meanwhile.</summary>
public sealed class VideoAdsManager : Singleton<VideoAdsManager>
{
    public const int MAX_VIDEO_PER_DAY = 20;
    public const string PLACEMENT_IAPPOPUP_CASH = "IAPPopup_Cash";
    public const string PLACEMENT_IAPPOPUP_HEALTHPACK = "IAPPopup_HealthPack";
    public const string PLACEMENT_IAPPOPUP_MORALEPACK = "IAPPopup_MoralePack";
    public const string PLACEMENT_IAPPOPUP_RESTPACK = "IAPPopup_RestPack";

    private static readonly VideosOfDay watched = new("LastAdsWatchedTime", "LastAdsWatchedCount");

    /// <summary>Videos that the server pays itself. They alone are counted, but who has had enough of them sees no others either.</summary>
    private static readonly string[] Packs =
        [PLACEMENT_IAPPOPUP_CASH, PLACEMENT_IAPPOPUP_HEALTHPACK, PLACEMENT_IAPPOPUP_MORALEPACK, PLACEMENT_IAPPOPUP_RESTPACK];

    /// <summary>Until there is a video again; not above zero while there is one. The server has one a day.</summary>
    public static TimeSpan TimeToNext => UserManager.Instance.UserData!.NextVideo - DataManager.Instance.ServerTime;

    private static IRewardedVideos Videos => GameServices.Instance.RewardedVideos;

    private static DateTime Today => TimeFormat.ToLocal(DataManager.Instance.ServerTime);

    public static void TellUnavailable() => IPageMenu.Current?.ShowBackDropPopup(Localize("ads_not_available"));

    /// <param name="reward">What the video was watched for.</param>
    public static void Report(AnalyticEventID reward)
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
        AnalyticManager.Instance.Report(reward);
    }

    public bool IsPlacementAvailable(string placement) =>
        TimeToNext <= TimeSpan.Zero && watched.CountOn(Today) < MAX_VIDEO_PER_DAY && Videos.IsAvailable(placement);

    /// <param name="rewarded">Runs when the reward is earned; that of a pack has been paid then.</param>
    /// <param name="missed">Runs when there is no video, or it wasn't watched to its end. The player has been told.</param>
    public void ShowVideoAds(string placement, Action rewarded, Action? missed = null)
    {
        if (!IsPlacementAvailable(placement))
        {
            TellUnavailable();
            missed?.Invoke();
            return;
        }
        SoundManager.Instance.MasterMuted = true;
        Videos.Show(placement, isEarned =>
        {
            SoundManager.Instance.MasterMuted = false;
            if (!isEarned)
            {
                IPageMenu.Current?.ShowBackDropPopup(Localize("video_not_earned"));
                missed?.Invoke();
            }
            else if (Packs.Contains(placement)) ClaimPack(placement, rewarded, missed);
            else rewarded();
        });
    }

    private void ClaimPack(string placement, Action rewarded, Action? missed)
    {
        watched.AddOn(Today);
        NetworkController.Instance.WatchVideoAds(placement).WithLoader().Then(_ => rewarded()).Otherwise(error =>
        {
            missed?.Invoke();
            ServerError.Tell(error);
        });
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Configuration;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Rewards;

/// <summary>The calendar of login rewards. Today's can be claimed as it is or, after a video, two or three times.</summary>
public sealed class DailyRewardPopup : BasePopup
{
    private const string Placement = "DailyReward_Boost";
    private const string KEY_VIDEO_ADS_REWARD_MULTIPLIER = "VideoAdsRewardMultiplier";
    private const double ChanceOfTwo = 0.8;
    private const float SecondsOfJoy = 1.5f;

    private readonly Row days = new(14);
    private readonly TextButton getAdsX2Button;
    private readonly TextButton claimButton;
    private int rewardIndex;
    private DailyReward? won;

    public DailyRewardPopup()
    {
        getAdsX2Button = new TextButton("", WatchVideo) { Icon = "video", Weight = ButtonWeight.Gold };
        claimButton = new TextButton(Localize("claim"), () => Claim(1));
        Frame = new PopupFrame(Localize("daily_reward_title"), width: 1200) { Body = [days], Foot = [new Gap(), getAdsX2Button, claimButton] };
    }

    private static IRewardedVideos Videos => GameServices.Instance.RewardedVideos;

    private static Preferences Preferences => Engine.Stage.Current.Services.Preferences;

    private DailyRewardNode Today => (DailyRewardNode)days.Children[rewardIndex];

    private bool CanClaim
    {
        set
        {
            claimButton.Interactable = value;
            getAdsX2Button.Interactable = value && Videos.IsAvailable(Placement);
        }
    }

    public void ShowDailyReward(DailyRewardData data)
    {
        rewardIndex = data.rewardIndex;
        days.DestroyChildren();
        foreach (var (day, reward) in data.RewardConfig.OrderBy(static entry => entry.Key)) days.Add(new DailyRewardNode(day, reward, rewardIndex));
        getAdsX2Button.Text = Localize("getx", GetVideoAdsRewardMultiplier());
        CanClaim = true;
    }

    /// <summary>What was won flies to the top bar, however the popup is left.</summary>
    public override void Deactivate()
    {
        if (won is { } reward) UIManager.inst!.SetFlyObject(reward.Reward, Today, (int)reward.Amount);
        won = null;
        base.Deactivate();
    }

    /// <summary>Drawn once for each reward, so that nobody starts the game again for a better one.</summary>
    private static int GetVideoAdsRewardMultiplier()
    {
        if (!Preferences.Has(KEY_VIDEO_ADS_REWARD_MULTIPLIER))
            Preferences.Set(KEY_VIDEO_ADS_REWARD_MULTIPLIER, Random.Shared.NextDouble() < ChanceOfTwo ? 2 : 3);
        return Preferences.GetNumber(KEY_VIDEO_ADS_REWARD_MULTIPLIER);
    }

    private void WatchVideo()
    {
        CanClaim = false;
        Videos.Show(Placement, isEarned =>
        {
            if (isEarned) Claim(GetVideoAdsRewardMultiplier());
            else CanClaim = true;
        });
    }

    private void Claim(int multiplier)
    {
        CanClaim = false;
        NetworkController.Instance.ClaimDailyRewards(rewardIndex, multiplier)
            .Otherwise(reply =>
            {
                Dismiss();
                ServerError.Tell(reply);
            })
            .Then([NetworkKeys.currentInAppItem], reply =>
            {
                TopMenu.Instance?.StartUpdatingItemsAmount();
                UserManager.Instance.UpdateInAppItemsAmount(reply, updateToMenuDisplay: false);
                Preferences.Delete(KEY_VIDEO_ADS_REWARD_MULTIPLIER);
                if (multiplier > 1) ReportVideo();
                Today.Celebrate(multiplier);
                SoundManager.Instance.Play("congrat");
                won = Today.Reward;
                Animate(0, static _ => { }, delay: SecondsOfJoy, end: Dismiss);
            });
    }

    private static void ReportVideo()
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
        AnalyticManager.Instance.Report(AnalyticEventID.Ads_Daily_Reward_Boost_x2);
    }
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards;

/// <summary>The calendar of login rewards. Today's can be claimed as it is or, after a video, two or three times.</summary>
public sealed class DailyRewardPopup : BasePopup
{
    private const string Placement = "DailyReward_Boost";
    private const string KEY_VIDEO_ADS_REWARD_MULTIPLIER = "VideoAdsRewardMultiplier";
    private const double ChanceOfTwo = 0.8;
    private const float SecondsOfJoy = 1.5f;

    private readonly DailyRewardNode today;
    private readonly VideoButton getAdsX2Button;
    private readonly TextButton claimButton;
    private readonly int rewardIndex;
    private DailyReward? won;

    public DailyRewardPopup(DailyRewardData data)
    {
        rewardIndex = data.rewardIndex;
        DailyRewardNode[] days =
        [
            .. data.RewardConfig.OrderBy(static entry => entry.Key).Select(entry => new DailyRewardNode(entry.Key, entry.Value, rewardIndex)),
        ];
        today = days[rewardIndex];
        getAdsX2Button = new VideoButton(Localize("getx", GetVideoAdsRewardMultiplier()), Placement, WatchVideo);
        claimButton = new TextButton(Localize("claim"), () => Claim(1)) { Weight = ButtonWeight.Gold };
        Frame = new PopupFrame(Localize("daily_reward_title"), width: 1200)
        {
            Body = [new Row(14) { Children = days }], Foot = [new Gap(), getAdsX2Button, claimButton],
        };
        CanClaim = true;
    }

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    private static Preferences Preferences => Engine.Stage.Current.Services.Preferences;

    private bool CanClaim
    {
        set => getAdsX2Button.IsOff = !(claimButton.Interactable = value);
    }

    /// <summary>What was won flies to the top bar, however the popup is left.</summary>
    public override void Deactivate()
    {
        if (won is { } reward) UIManager.inst!.SetFlyObject(reward.Reward, today, (int)reward.Amount);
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
        Videos.ShowVideoAds(Placement, () => Claim(GetVideoAdsRewardMultiplier()), missed: () => CanClaim = true);
    }

    private void Claim(int multiplier)
    {
        CanClaim = false;
        NetworkController.Instance.ClaimDailyRewards(rewardIndex, multiplier)
            .Otherwise(error =>
            {
                Dismiss();
                ServerError.Tell(error);
            })
            .Then(_ =>
            {
                DataManager.Instance.DailyRewardData.ClamedReward = true;
                UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
                Preferences.Delete(KEY_VIDEO_ADS_REWARD_MULTIPLIER);
                if (multiplier > 1) VideoAdsManager.Report(AnalyticEventID.Ads_Daily_Reward_Boost_x2);
                today.Celebrate(multiplier);
                SoundManager.Instance.Play("congrat");
                won = today.Reward;
                After(SecondsOfJoy, Dismiss);
            });
    }
}

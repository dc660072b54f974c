using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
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

/// <summary>
/// The calendar of login rewards. The days come one by one, today's lights up, and it can be claimed as it is or, after a video, two or three
/// times.
/// </summary>
public sealed class DailyRewardPopup : BasePopup
{
    private const string Placement = "DailyReward_Boost";
    private const string KEY_VIDEO_ADS_REWARD_MULTIPLIER = "VideoAdsRewardMultiplier";
    private const double ChanceOfTwo = 0.8;
    private const float SecondsBetweenDays = 0.1f;
    private const float SecondsToLightUp = 0.5f;
    private const float SecondsToFly = 0.5f;
    private const float SecondsOfJoy = 2;

    private readonly DailyRewardNode[] days;
    private readonly DailyRewardNode today;
    private readonly VideoButton getAdsX2Button;
    private readonly TextButton claimButton;
    private readonly int rewardIndex;
    private DailyRewardNode? won;

    public DailyRewardPopup(DailyRewardData data)
    {
        rewardIndex = data.rewardIndex;
        days =
        [
            .. from day in data.RewardConfig orderby day.Key select new DailyRewardNode(day.Key, day.Value, isOver: day.Key < rewardIndex) { Grow = 1 },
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

    public override void Activate()
    {
        base.Activate();
        foreach (var (i, day) in days.Index()) day.FadeIn(i * SecondsBetweenDays);
        var due = days.Length * SecondsBetweenDays;
        After(due, () => today.LightUp(SecondsToLightUp));
        foreach (var button in new Element[] { getAdsX2Button, claimButton })
        {
            (button.Opacity, button.IgnoresPointer) = (0, true);
            button.Animate(SecondsBetweenDays, shown => (button.Opacity, button.IgnoresPointer) = (shown, shown < 1), EaseType.linear, due + SecondsToLightUp);
        }
    }

    /// <summary>What was won flies to the top bar, however the popup is left.</summary>
    public override void Deactivate()
    {
        if (won is { } card) UIManager.inst!.SetFlyObject(card.Reward.Reward, card, (int)card.Reward.Amount);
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
                Celebrate(multiplier);
            });
    }

    /// <summary>The card of the day comes to the middle and grows.</summary>
    private void Celebrate(int multiplier)
    {
        var reward = today.Reward with { Amount = today.Reward.Amount * multiplier };
        var card = won = Content.Add(new DailyRewardNode(rewardIndex, reward, multiplier: multiplier)
        {
            Place = Place.Center(190, DailyRewardNode.Height), Shadow = Surface.PopupShadow,
        });
        var (start, end) = (today.WorldRect.Center, Content.WorldRect.Center);
        card.Animate(SecondsToFly, way => (card.WorldPosition, card.Scale) = (Vector2.Lerp(start, end, way), new(0.5f + way)), EaseType.easeInOutSine,
            end: () => card.Rays.IsOn = true);
        SoundManager.Instance.Play("congrat");
        After(SecondsToFly + SecondsOfJoy, Dismiss);
    }
}

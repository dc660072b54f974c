using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>A sponsor's present, which a video doubles and another one triples. A manager who leaves it finds it in the shop again.</summary>
public sealed class ClubShopSponsorRewardPopup : BasePopup
{
    private const int MaxMultiplier = 3;
    private const float SecondsOfJoy = 1.5f;

    private readonly RewardRow rewards = new();
    private readonly Badge badge = new(56) { Fill = ButtonWeight.Gold.Look.Fill, TextColor = ButtonWeight.Gold.TextColor };
    private readonly VideoButton boostButton;
    private readonly TextButton claimButton;
    private SponsorRewardData reward;

    public ClubShopSponsorRewardPopup(SponsorRewardData reward)
    {
        this.reward = reward;
        boostButton = new VideoButton("", Placement, OnWatchAdsButtonClicked);
        claimButton = new TextButton(Localize("claim"), OnClaim) { Weight = ButtonWeight.Gold };
        Frame = new PopupFrame(Localize("sponsor_reward_sponsor_reward"), width: 900)
        {
            Spacing = 24,
            Body =
            [
                new Column(horizontal: Align.Center)
                {
                    Children =
                    [
                        new Element
                        {
                            Width = 260, Height = 220,
                            Children = [new Rays { IsOn = true }, new Image { Place = Place.Center(150, 150), SpriteName = "sponsor_present" }],
                        },
                        badge,
                    ],
                },
                rewards,
            ],
            Foot = [new Gap(), boostButton, claimButton],
        };
        Show();
    }

    private int Multiplier => reward.CurrentWatchingAdsCount + 1;

    private string Placement => $"SponsorPack_Boost{Multiplier}";

    public override void Activate()
    {
        base.Activate();
        // A game that ended before it could take the tripled present.
        if (Multiplier >= MaxMultiplier) OnClaim();
    }

    private void Show()
    {
        rewards.Goods = reward.GetGoods();
        (badge.Active, badge.Text) = (Multiplier > 1, $"×{Multiplier}");
        boostButton.Active = Multiplier < MaxMultiplier;
        boostButton.Offer(Localize("getx", Multiplier + 1), Placement);
        SetBusy(false);
    }

    private void SetBusy(bool isBusy) => claimButton.Interactable = !(boostButton.IsOff = isBusy);

    private void OnWatchAdsButtonClicked()
    {
        SetBusy(true);
        VideoAdsManager.Instance.ShowVideoAds(Placement, Boost, missed: () => SetBusy(false));
    }

    private void Boost() => NetworkController.Instance.WatchSponsorRewardAds().WithLoader().Always(() => SetBusy(Multiplier >= MaxMultiplier)).Then(reply =>
    {
        VideoAdsManager.Report(Multiplier == 1 ? AnalyticEventID.Ads_Sponsor_Pack_Boost_x2 : AnalyticEventID.Ads_Sponsor_Pack_Boost_x3);
        reward = reply.SponsorReward;
        Show();
        if (IsOpen && Multiplier >= MaxMultiplier) OnClaim();
    });

    private void OnClaim()
    {
        SetBusy(true);
        NetworkController.Instance.ClaimSponsorReward()
            .Otherwise(error =>
            {
                if (IsOpen) Dismiss();
                ServerError.Tell(error);
            })
            .Then(_ =>
            {
                SoundManager.Instance.Play("congrat");
                UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
                UIManager.inst.SetFlyObjects(rewards, reward.GetGoods());
                After(SecondsOfJoy, () =>
                {
                    if (IsOpen) Dismiss();
                });
            });
    }
}

using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>The sponsor's present in the shop: free once a day, then for videos, then not before tomorrow.</summary>
internal sealed class ClubShopSponsorRewardNode : Panel, IShowsModel, IEachFrame
{
    private readonly Rays rays = new();
    private readonly Label descriptionText = new()
    {
        Style = Lettering.Body with { Color = Ink.Mint, LineHeight = 0.85f }, Wraps = true, TextAlign = Align.Center,
    };
    private readonly TextButton claimButton;
    private readonly VideoButton adsButton;
    private bool wasReady;

    public ClubShopSponsorRewardNode()
    {
        (Width, Grow, Fill, Radius, Shadow) = (0, 1, Surface.Banner, 20, Surface.CardShadow);
        Flow = new ColumnFlow { Spacing = 14, Padding = new Insets(28, 24), Horizontal = Align.Center, Vertical = Align.Center };
        Children =
        [
            new Element { Width = 240, Height = 200, Children = [rays, new Image { Place = Place.Center(150, 150), SpriteName = "sponsor_present" }] },
            new Label { Text = Localize("sponsor_present"), Style = Lettering.Title with { Color = Ink.White } },
            descriptionText,
            claimButton = new TextButton(Localize("sponsor_reward_claim"), OnClaimClicked) { Weight = ButtonWeight.Gold },
            adsButton = new VideoButton(Localize("sponsor_reward_extra"), SponsorPresent.Placement, OnAdsClicked) { Weight = ButtonWeight.Gold },
        ];
    }

    public void ShowModel()
    {
        wasReady = SponsorPresent.IsReady;
        (claimButton.Active, adsButton.Active, rays.IsOn) = (wasReady, SponsorPresent.HasExtra, wasReady);
        SetTimeText();
    }

    public void EachFrame(float seconds)
    {
        if (wasReady != SponsorPresent.IsReady) ShowModel();
        else SetTimeText();
    }

    private static void Open(SponsorRewardReply reply) => UIManager.inst!.Show(new ClubShopSponsorRewardPopup(reply.SponsorReward));

    private void SetTimeText() => descriptionText.Text = wasReady
        ? Localize("sponsor_reward_free_sponsor_reward_today")
        : Localize("sponsor_reward_restock_in", TimeFormat.GetHhMmSsTime(SponsorPresent.TimeLeft));

    private void OnClaimClicked()
    {
        claimButton.Interactable = false;
        NetworkController.Instance.GetSponsorReward().WithLoader().Always(() => claimButton.Interactable = true).Then(Open);
    }

    private void OnAdsClicked()
    {
        adsButton.IsOff = true;
        VideoAdsManager.Instance.ShowVideoAds(SponsorPresent.Placement, BringExtraSponsor, missed: () => adsButton.IsOff = false);
    }

    private void BringExtraSponsor() => NetworkController.Instance.WatchAdsRefreshSponsorReward().WithLoader().Always(() => adsButton.IsOff = false)
        .Then(reply =>
    {
        VideoAdsManager.Report(AnalyticEventID.Ads_More_Sponsor_Pack);
        Open(reply);
    });
}

using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Shops;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>
/// What can be had today, on the home page: special packs, cash for a video and the sponsor's present. Gone when there is
/// nothing.
/// </summary>
public sealed class SpecialOfferPackTags : Column, IShowsModel, IEachFrame
{
    private const string Placement = "FreeGift";
    private const float BetweenSlides = 0.1f;

    private List<SpecialOffer> offers = [];
    private string shown = "";
    private bool wasSponsorReady;

    public SpecialOfferPackTags() : base(10)
    {
    }

    private static UserData User => UserManager.Instance.UserData!;

    private static bool HasHomePageReward =>
        User.HomePageRewardClaimCount < DataManager.Instance.VideoAdsSettings.HomeCashRewardMultiply.Count
            && VideoAdsManager.Instance.IsPlacementAvailable(Placement);

    private static decimal HomePageReward =>
        DataManager.Instance.VideoAdsSettings.GetHomeReward(User.HomePageRewardClaimCount, DataManager.Instance.OwnBaseMoney);

    /// <summary>An offer that ends goes by itself, and a new day brings a new present.</summary>
    public void EachFrame(float seconds)
    {
        if (wasSponsorReady != SponsorPresent.IsReady || offers.Exists(static offer => offer.Pack.IsExpired(DataManager.Instance.ServerTime))) ShowModel();
    }

    /// <summary>Only what has changed slides in anew.</summary>
    public void ShowModel()
    {
        offers = SpecialOffer.FindAll();
        wasSponsorReady = SponsorPresent.IsReady;
        var (hasCash, hasSponsor) = (HasHomePageReward, (wasSponsorReady || SponsorPresent.HasExtra) && BuiltPages.Has(Page.ClubShop));
        var wanted = $"{string.Join(',', offers.Select(static offer => offer.Pack.ID))} {(hasCash ? HomePageReward : 0)} {hasSponsor} {wasSponsorReady}";
        if (wanted == shown) return;
        shown = wanted;
        DestroyChildren();
        foreach (var offer in offers) Add(MakeTag(offer));
        if (hasSponsor)
            Add(new SpecialOfferPackTag("sponsor_present", Localize("sponsor"), new Label
            {
                Text = Localize(wasSponsorReady ? "sponsor_reward_ready" : "watch_now"),
            }, Surface.Banner, OpenShop));
        if (hasCash) Add(MakeCashTag());
        foreach (var (i, tag) in Children.Cast<SpecialOfferPackTag>().Index())
        {
            tag.MakeRoom(Children.Count);
            tag.AnimStart(BetweenSlides * (i + 1));
        }
    }

    protected override void OnShown()
    {
        base.OnShown();
        SpecialPackConfig.Instance.InitSpecialPackConfig();
    }

    private static void OpenShop() => IPageMenu.Current!.OpenPage(Page.ClubShop);

    private static SpecialOfferPackTag MakeTag(SpecialOffer offer) => new(offer.Asset.Picture, offer.Asset.Title,
        new PackCountdown(offer.Pack) { IsShort = true }, offer.Asset.Ground, () => SpecialPacksPopup.Open(offer.Pack));

    private SpecialOfferPackTag MakeCashTag()
    {
        SpecialOfferPackTag tag = null!;
        var note = new Label { Text = Localize("watch_now") };
        return tag = new SpecialOfferPackTag(IconType.Money.SpriteName(), Localize("daily_cash", IconType.Money.Format(HomePageReward)), note,
            Surface.Banner, () => Watch(tag));
    }

    private void Watch(SpecialOfferPackTag tag)
    {
        tag.Interactable = false;
        VideoAdsManager.Instance.ShowVideoAds(Placement, () => ClaimHomePageReward(tag), missed: () => tag.Interactable = true);
    }

    private static void ClaimHomePageReward(SpecialOfferPackTag tag)
    {
        var reward = HomePageReward;
        NetworkController.Instance.ClaimHomePageReward().WithLoader().Always(() => tag.Interactable = true).Then(_ =>
        {
            VideoAdsManager.Report(AnalyticEventID.Ads_Free_Gift_Home);
            inst!.RewardCounters?.StartUpdatingItemsAmount();
            inst.SetFlyObject(IconType.Money, tag, reward, GetProperFlyingObjectAmount((int)reward));
        });
    }
}

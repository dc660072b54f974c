using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Shops;

/// <summary>The packs of one kind, what the club has of it, and the free one for a video.</summary>
internal sealed class ItemPackContent : Column, IShowsModel
{
    private readonly InAppItemType type;
    private readonly Amount current;
    private readonly Label worth = new() { Style = Lettering.Note };
    private readonly VideoButton videoButton;
    private readonly decimal free;

    public ItemPackContent(InAppItemType type, ItemPackPopup popup) : base(24, new Insets(36, 28))
    {
        this.type = type;
        var (items, icon) = (DataManager.Instance.InAppItemSettings, IconOf(type));
        free = items.GetFreeAmount(type, DataManager.Instance.OwnBaseMoney);
        if (type == InAppItemType.Cash) ShowMatchMoney();
        else worth.Text = ItemWorth.Describe(type);
        Children =
        [
            new Row(12)
            {
                Children =
                [
                    new Label { Text = Localize("shop_club_has"), Style = Lettering.Body with { Color = Ink.Soft } },
                    current = new Amount(icon) { Style = Lettering.Heading }, new Gap(),
                    worth,
                ],
            },
            new Row(24, vertical: Align.Stretch)
            {
                Children = [.. items.GetPackages(type).Select((package, i) => new ItemPackageDetail(package, size: i + 1, popup))],
            },
            new Panel
            {
                Fill = Surface.Good, Radius = 18, Flow = new RowFlow { Spacing = 20, Padding = new Insets(24, 16) },
                Children =
                [
                    new Amount(icon, free) { Style = Lettering.Title },
                    new Label { Text = Localize("shop_watch_ad"), Style = Lettering.Body, Wraps = true, Width = 0, Grow = 1 },
                    videoButton = new VideoButton(Localize("get_free_button"), Placement, OnWatchVideoAds),
                ],
            },
        ];
    }

    private string Placement => type switch
    {
        InAppItemType.Cash => VideoAdsManager.PLACEMENT_IAPPOPUP_CASH,
        InAppItemType.HealthPack => VideoAdsManager.PLACEMENT_IAPPOPUP_HEALTHPACK,
        InAppItemType.MoralePack => VideoAdsManager.PLACEMENT_IAPPOPUP_MORALEPACK,
        _ => VideoAdsManager.PLACEMENT_IAPPOPUP_RESTPACK,
    };

    public void ShowModel() => current.Number = Purse.Count(IconOf(type));

    /// <summary>Every other match is at home, where fans pay as well.</summary>
    private void ShowMatchMoney() => NetworkController.Instance.GetFinancialRecords().Quietly().Then(reply =>
    {
        var gate = reply.Gates[UserManager.Instance.ClubData!.TicketPrice[CompetitiveType.League]].Cash;
        worth.Text = Localize("shop_worth_Cash", Format(DataManager.Instance.MoneyOfWin), Format(DataManager.Instance.MoneyOfDefeat));

        string Format(decimal prize) => IconType.Money.Format(Math.Round(prize + gate / 2));
    });

    private void OnWatchVideoAds()
    {
        videoButton.IsOff = true;
        VideoAdsManager.Instance.ShowVideoAds(Placement, TakeFreePack, missed: () => videoButton.IsOff = false);
    }

    /// <summary>The popup stays: there may be another video.</summary>
    private void TakeFreePack()
    {
        videoButton.IsOff = false;
        AnalyticManager.Instance.Report(AnalyticEventID.Watch_Video_Ads);
        inst!.RewardCounters?.StartUpdatingItemsAmount();
        inst.SetFlyObject(IconOf(type), videoButton, free, GetProperFlyingObjectAmount((int)free));
    }
}

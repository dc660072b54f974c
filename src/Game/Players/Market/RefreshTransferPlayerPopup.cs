using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Market;

/// <summary>Asks whether other premium players shall come, for tokens or for a video.</summary>
public sealed class RefreshTransferPlayerPopup : BasePopup, IShowsModel
{
    private const string Placement = "PremiumTransfer_Reset";

    private readonly SpecialTransferPlayer pool = TransferPremiumContent.Pool;

    public RefreshTransferPlayerPopup()
    {
        var price = TransferPremiumContent.RefreshCost;
        Frame = new PopupFrame(Localize("refresh_transfer_player_popup_title"), width: 900)
        {
            Body =
            [
                new Label { Text = Localize("refresh_transfer_player_popup_detail"), Style = Lettering.Body, Wraps = true },
                new Label { Text = Localize("refresh_transfer_player_popup_warning"), Style = Lettering.Note, Wraps = true },
                new Label { Text = Localize("error_premium_videos"), Style = Lettering.Note, Wraps = true, Active = !HasVideosLeft },
            ],
            Foot =
            [
                new VideoButton(Localize("watch_ad"), Placement, WatchAds) { IsOff = !HasVideosLeft },
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("refresh"), () => Pay(price)) { Cost = new Amount(UIManager.IconType.Token, price) },
            ],
        };
    }

    private static bool HasVideosLeft => TransferPremiumContent.Pool.VideosLeft > 0;

    private static VideoAdsManager Videos => VideoAdsManager.Instance;

    /// <summary>New players have come by themselves, and nobody has seen them yet.</summary>
    public void ShowModel()
    {
        if (IsOpen && pool != TransferPremiumContent.Pool) Dismiss();
    }

    private void Pay(int price)
    {
        if (!Purse.CheckTokens(price)) return;
        Dismiss();
        RefreshPlayers(isRefreshByGoldBars: true);
    }

    private void WatchAds()
    {
        Dismiss();
        Videos.ShowVideoAds(Placement, static () => RefreshPlayers(isRefreshByGoldBars: false));
    }

    private static void RefreshPlayers(bool isRefreshByGoldBars) => NetworkController.Instance.RegenerateSpecialTransferPlayer(isRefreshByGoldBars)
        .WithLoader().Then(static reply => UserManager.Instance.SpecialTransferPlayers = reply.SpecialTransferPlayer);
}

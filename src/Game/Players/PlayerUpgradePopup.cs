using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>Celebrates a player who has trained himself another star. It ends when he is let go from his card.</summary>
public sealed class PlayerUpgradePopup : BasePopup, IShowsModel
{
    private readonly PlayerData player;

    public PlayerUpgradePopup(PlayerData player)
    {
        this.player = player;
        Frame = new PopupFrame(Localize("player_stronger"))
        {
            Body = [new CelebratedPlayer(player, hasNewStar: true)],
            Foot =
            [
                new ShareButton(FacebookShareId.PlayerTurnsStars(CelebratedPlayer.StarsOf(player))), new Gap(),
                new TextButton(Localize("show_player"), () => PlayerViewPopup.Open(player)) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("ok"), Dismiss),
            ],
        };
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
    }

    public void ShowModel()
    {
        if (!UserManager.Instance.SquadData.IsInSquad(player.ID)) Dismiss();
    }
}

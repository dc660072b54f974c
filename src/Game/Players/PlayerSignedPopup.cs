using Quendrix.Engine.Motion;
using Quendrix.Game.Account;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>Welcomes a player who has joined the club.</summary>
public sealed class PlayerSignedPopup : BasePopup
{
    private readonly Confetti confetti = new();

    public PlayerSignedPopup(PlayerData player)
    {
        Frame = new PopupFrame(Localize("sign_contract_success"))
        {
            Body = [new CelebratedPlayer(player)],
            Foot =
            [
                new ShareButton(FacebookShareId.SignPlayer(CelebratedPlayer.StarsOf(player))), new Gap(),
                new TextButton(Localize("show_player"), () => ShowCard(player)) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("ok"), Dismiss),
            ],
        };
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        confetti.PlayOnce();
    }

    private void ShowCard(PlayerData player)
    {
        Dismiss();
        PlayerViewPopup.Open(player);
    }
}

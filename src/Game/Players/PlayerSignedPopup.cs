using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>Welcomes a player who has joined the club.</summary>
public sealed class PlayerSignedPopup : BasePopup
{
    private const float BriefSeconds = 3;

    private readonly Confetti confetti = new();
    private readonly bool isBrief;

    /// <param name="isBrief">It leads nowhere, and closes by itself.</param>
    public PlayerSignedPopup(PlayerData player, bool isBrief = false)
    {
        this.isBrief = isBrief;
        Frame = new PopupFrame(Localize("sign_contract_success"))
        {
            Body =
            [
                new CelebratedPlayer(player),
                new Label { Text = Localize("signed_for_bench"), Style = Lettering.Note, TextAlign = Align.Center, Wraps = true, Active = !isBrief },
            ],
            Foot = isBrief ? [] :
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
        if (isBrief) After(BriefSeconds, () =>
        {
            if (IsOpen) Dismiss();
        });
    }

    private void ShowCard(PlayerData player)
    {
        Dismiss();
        PlayerViewPopup.Open(player);
    }
}
